import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Rum',
    description1: {
      text: `# Rum
Varje enhet hör till ett rum. I kontrolläget visar startsidan dina rum: tryck på ett rums symbol för att tända eller släcka alla dess lampor, eller öppna rummet för att dimra dem.

# Flytta en enhet till ett annat rum
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna enheten och menyn högst upp.
3: Tryck på **Flytta till ett annat rum** och välj rummet.

Om du vill flytta flera enheter på en gång öppnar du inställningarna i installationsläget. Tryck på **Nätverksinställningar** och sedan på **Rum**. Öppna rummet och välj **Flytta enheter** i dess meny.

Hur du lägger till ett rum beskrivs på sidan **Skapa rum**.

# Favoriter
Dina favoritgrupper, favoritscener och favoritenheter finns på startsidan. Byt till kontrolläge, öppna det du vill lägga till och tryck på stjärnan högst upp. Tryck på stjärnan igen för att ta bort det.`,
    },
  },
  groups: {
    title: 'Grupper',
    description1: {
      text: `# Grupper
Med en grupp styr du flera enheter på en gång, även i olika rum. En enhet kan vara med i flera grupper.

1: Öppna fliken **Grupper** och tryck på **Skapa grupp** eller plustecknet.
2: Välj enheterna.
3: Ge gruppen ett namn och en symbol.
4: Tryck på **Skapa grupp** eller **Lägg till** och vänta tills gruppen har sparats på sina enheter.

# Ändra en grupp
Öppna gruppen och dess meny. **Byt namn** ändrar namnet och symbolen, **Redigera** enheterna.

# Går det inte att välja en enhet?
Varje enhet har plats för ett bestämt antal grupper. Ta först bort den ur en annan grupp.`,
    },
  },
  scenes: {
    title: 'Scener',
    description1: {
      text: `# Scener
En scen minns hur du har ställt in lamporna. Ett tryck och allt är inställt.

1: Öppna fliken **Scener** och tryck på **Skapa scen** eller plustecknet.
2: Välj enheterna.
3: Ställ in varje enhet som du vill ha den.
4: Ge scenen ett namn och en symbol och tryck på **Skapa scen** eller **Nästa**.

Du kan också aktivera scener med knapparna på brytare och fjärrkontroller, med ett schema eller med rösten.

# Ljuslägen
Varje nätverk har fyra ljuslägen för alla sina lampor: **Ljust**, **Dämpat**, **Natt** och **Mysigt**. Öppna inställningarna och tryck på **Nätverksinställningar** och sedan på **Ljuslägen** för att ändra dem.`,
    },
  },
  scheduling: {
    title: 'Tidsstyrning',
    description1: {
      text: `# Tidsstyrning
Med ett schema sätts enheterna på och stängs av av sig själva.

1: Byt till kontrolläge och öppna fliken **Scheman**.
2: Tryck på **Skapa schema** eller plustecknet och ange ett namn.
3: Välj ett rum, en grupp, en scen eller alla enheter.
4: Välj vad som ska hända och när. Du kan också ställa in när det slutar.
5: Välj de dagar då schemat upprepas och tryck på **Skapa** eller **Spara**.

Schemat sparas i enheterna. Det fungerar även när telefonen är avstängd eller inte hemma.

# Bra att veta
- Utan upprepningsdagar körs ett schema bara en gång.
- Jung-enheter behöver minst en upprepningsdag.
- Öppna appen efter ett strömavbrott och anslut till nätverket så att enheterna får rätt tid igen.
- Öppna appen hemma minst en gång i halvåret. Enheterna känner bara till nästa övergång till eller från sommartid.`,
    },
  },
  poweroff_behaviour: {
    title: 'Beteende efter strömavbrott',
    description1: {
      text: `# Beteende efter strömavbrott
Du väljer vad lamporna gör när strömmen kommer tillbaka:

- **Av:** lamporna förblir släckta.
- **Senaste läget:** lamporna är som de var förut.
- **Eget läge:** varje lampa startar med den ljusstyrka och färg som du har ställt in för den.

# För alla lampor
Öppna inställningarna och tryck på **Nätverksinställningar** och sedan på **Beteende efter strömavbrott**. Valet gäller för lampor som du lägger till från och med nu. Tryck på **Ställ in för alla enheter** om du vill ändra dina befintliga lampor också.

# För en enda lampa
1: Ställ in den ljusstyrka och färg som lampan ska starta med.
2: Öppna dess meny, tryck på **Inställningar** och sedan på **Beteende efter strömavbrott**.
3: Välj **Eget läge** och tryck på **Använd nuvarande inställningar**.`,
    },
  },
  lock_mode: {
    title: 'Låsa appen',
    description1: {
      text: `# Låsa appen
Lås appen för att skydda nätverket mot oönskade ändringar, till exempel av barn eller gäster. Alla kan fortfarande styra dina enheter, men ingen kan lägga till, ändra eller ta bort något.

1: Byt till kontrolläge och öppna inställningarna.
2: Tryck på **Lås** och sedan på **Aktivera**.
3: Ange en PIN-kod med fyra siffror och ange den en gång till för att bekräfta den.

# Låsa upp appen
Öppna inställningarna, tryck på **Lås upp** och ange din PIN-kod. Då tas PIN-koden också bort, så att du väljer en ny nästa gång.

**Viktigt:** kom ihåg din PIN-kod. Appen kan inte visa den för dig.

**Har du glömt din PIN-kod?** Ta bort appen och installera den igen. Då tas även dina nätverk bort från den här telefonen, så se först till att de finns på en annan telefon eller i molnet.`,
    },
  },
  network_management: {
    title: 'Hantera nätverk',
    description1: {
      text: `# Hantera nätverk
Du kan ha flera nätverk, till exempel för hemmet och kontoret. Appen styr ett av dem åt gången.

Öppna inställningarna och tryck på **Lämna** för att se alla dina nätverk. Tryck sedan på ett nätverk:

- **Anslut** öppnar det. Välj installationsläge eller kontrolläge först.
- **Dela** skickar det till någon annan.
- **Arkivera** lägger det bland de arkiverade nätverken. Tryck på **Ta fram ur arkivet** för att använda det igen.
- **Glöm** tar bort det från den här telefonen. Enheterna fortsätter att fungera, men den här telefonen kan inte längre styra dem.

**Viktigt:** utan sin fil är ett glömt nätverk borta för gott, och du måste återställa och lägga till alla enheter igen. Dela det först och förvara filen på en säker plats.

# Nätverk i molnet
Ett nätverk med gateway sparas också i ditt Linvo Cloud-konto. Öppna inställningarna på en annan telefon och tryck på kontosymbolen högst upp för att hämta det dit. Logga in, tryck på **Synkroniserade nätverk** och sedan på nedladdningssymbolen bredvid nätverket.

Om den telefonen inte har något nätverk än skapar du först ett nytt på den. Du kan ta bort det senare med **Glöm**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Utvecklare kan nå nätverken i sitt Linvo Cloud-konto via ett webb-API. Dess adress är ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Innehållet kommer snart.`,
    },
  },
  app20: {
    title: 'Nyheter i app 2.0',
    description1: {
      text: `# Nyheter i app 2.0
Version 2 är en helt ny app:

- **Installationsläge och kontrolläge:** ett för att bygga nätverket, ett för vardagen.
- **Startsida:** dina favoriter och rum med en blick.
- **Scener** kan innehålla enheter från alla dina rum.
- **Scheman** sätter på och stänger av enheterna av sig själva.
- **Linvo Cloud:** styr dina enheter med rösten via Amazon Alexa.
- **Mörkt och ljust:** välj det tema du gillar, eller låt det följa telefonen.

Har du ett nätverk från den första appen? Sidan **Migrering från app 1.x till app 2.x** visar hur du tar med det.`,
    },
  },
  mesh_network: {
    title: 'Vad är ett "Mesh-nätverk"?',
    description1: {
      text: `# Vad är ett Mesh-nätverk?
I ett Mesh-nätverk kan varje enhet skicka meddelanden vidare till de andra. Telefonen behöver bara nå en enhet, och meddelandet hittar sin väg genom hemmet.

- **Inget internet behövs:** enheterna pratar med varandra via Bluetooth.
- **Lång räckvidd:** varje nätdriven enhet gör nätverket större.
- **Tillförlitligt:** om en enhet slutar fungera tar meddelandena en annan väg.
- **Säkert:** alla meddelanden är krypterade. Bara telefoner med ditt nätverk kan styra dina enheter.`,
    },
  },
  network_range: {
    title: 'Räckvidd',
    description1: {
      text: `# Räckvidd
Hur långt en enhet når beror på ditt hem. Väggar, tak och metall försvagar signalen, det gör inte öppna ytor.

Nätdrivna enheter skickar meddelanden vidare. Varje ny enhet gör nätverket större.

# Om en enhet inte går att nå
- Kontrollera att alla nätdrivna enheter har ström. Bryt inte strömmen till lamporna för att släcka dem. Använd appen eller en brytare i nätverket.
- Lägg till en nätdriven enhet mellan den och nästa.
- Gå närmare enheterna med telefonen.

Fler tips finns på sidan **Placera enheten rätt**.`,
    },
  },
  supported_langauges: {
    title: 'Språk som stöds',
    description1: {
      text: `# Språk som stöds
Appen talar:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Den följer telefonens språk. Om den inte talar det språket än tar den nästa i telefonens språklista, annars engelska.

Om du vill byta språk ändrar du det i telefonens inställningar och startar om appen.`,
    },
  },
  supported_os: {
    title: 'Operativsystem som stöds',
    description1: {
      text: `# Operativsystem som stöds
- **Android:** version 7 eller senare
- **iPhone och iPad:** iOS eller iPadOS 16.4 eller senare

Telefonen eller surfplattan behöver Bluetooth. Håll dess system uppdaterat för bästa anslutning.

# Varför frågar Android efter min plats?
Till och med Android 11 behöver appar åtkomst till platsen för att hitta Bluetooth-enheter. Den här appen använder inte din plats till något annat.`,
    },
  },
  mainspowered_devices: {
    title: 'Nätdrivna enheter',
    description1: {
      text: `# Nätdrivna enheter
Lampor, boxar, uttag och gatewayen har alltid ström. De gör två saker: sköter sitt eget jobb och skickar meddelanden vidare till andra enheter. Ju fler du har, desto bättre fungerar nätverket.

Bryt inte strömmen till dem för att släcka lampor. Använd appen, en brytare eller en sensor i stället. En enhet utan ström kan inte

- styras,
- skicka meddelanden vidare,
- starta ett schema.

**Varning:** låt en behörig elektriker installera enheter som ansluts till elnätet.`,
    },
  },
  batteypowered_devices: {
    title: 'Batteridrivna enheter',
    description1: {
      text: `# Batteridrivna enheter
Väggbrytare, fjärrkontroller och vissa sensorer drivs med batteri. För att spara energi sover de för det mesta och vaknar bara när du använder dem. De skickar inte meddelanden vidare.

# Väck en enhet
När du ändrar en enhets inställningar ber appen dig väcka den:

- **Brytare och fjärrkontroller:** håll valfri knapp intryckt tills enheten är ansluten.
- **Sensorer:** rör handen framför sensorn.

# Kontrollera batteriet
Byt till installationsläge och öppna fliken **Enheter**. Öppna enheten och dess meny och tryck på **Kontrollera batteriet**. Appen varnar dig också på startsidan när ett batteri håller på att ta slut.`,
    },
  },
  group_management: {
    title: 'Hantera grupper',
    description1: {
      text: `Öppna fliken **Grupper** för att skapa en grupp och ändra dess enheter.`,
    },
  },
  reset_update: {
    title: 'Återställa och uppdatera',
    subtitle: 'Återställ eller uppdatera dina enheter',
    description1: {
      title: 'Återställa eller uppdatera en enhet',
      text: `Ta bort en enhet i appen för att återställa den. Öppna **Översikt** och tryck på **Uppdatera firmware** för att uppdatera dina enheter.`,
    },
  },
  time_based_functionality: {
    title: 'Scheman',
    subtitle: 'Låt enheterna sättas på och stängas av av sig själva',
    description1: {
      title: 'Skapa ett schema',
      text: `Öppna fliken **Scheman** i kontrolläget för att sätta på och stänga av enheter vid vissa tider.`,
    },
  },
  supported: {
    langauges: {
      title: 'Språk',
      subtitle: 'Appens språk',
      description1: {
        title: 'Byta språk',
        text: `Appen talar telefonens språk, eller engelska om den inte kan det språket.`,
      },
    },
    devices: {
      title: 'Enheter',
      subtitle: 'Enheter som fungerar med appen',
      description1: {
        title: 'Enheter som stöds',
        text: `Appen fungerar med Orvanta-enheter för Linvo Mesh och med utvalda enheter från andra tillverkare.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh-nätverk',
      subtitle: 'Så pratar enheterna med varandra',
      description1: {
        title: 'Vad är ett Mesh-nätverk?',
        text: `I ett Mesh-nätverk skickar enheterna meddelanden vidare till varandra. Telefonen behöver bara nå en av dem.`,
      },
    },
    provisioning: {
      title: 'Lägga till enheter',
      subtitle: 'Så går en enhet med i ditt nätverk',
      description1: {
        title: 'Vad händer när du lägger till en enhet?',
        text: `När du lägger till en enhet får den nätverkets nycklar. Från och med då lyssnar den bara på ditt nätverk.`,
      },
    },
  },
};
