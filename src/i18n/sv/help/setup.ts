export default {
  device_placement: {
    title: 'Placera enheten rätt',
    description1: {
      text: `# Placera enheten rätt
Dina enheter pratar med varandra via radio. Hur bra det fungerar beror på var de sitter.

- Ha varje enhet nära nästa nätdrivna enhet: i samma rum eller i rummet intill.
- Undvik metall, speglar och tjock betong emellan. Installera ingen enhet i ett stängt metallskåp.
- Håll enheterna borta från WiFi-routrar och mikrovågsugnar.
- Ligger ett rum långt från alla andra? Sätt en nätdriven enhet halvvägs. Den skickar meddelanden vidare.

_Tips_: Lägg till enheten i nätverket och prova den på sin plats innan du monterar den.

# Om en enhet svarar långsamt
Flytta den lite, eller lägg till en nätdriven enhet mellan den och nästa. Läs mer på sidan **Räckvidd**.`,
    },
  },
  setup_order: {
    title: 'Installationsordning',
    description1: {
      text: `# Installationsordning
Det här är den snabbaste ordningen:

1: Skapa ett nätverk och välj dess rum.
2: Lägg till alla nätdrivna enheter, till exempel lampor och boxar. De gör nätverket större och mer tillförlitligt.
3: Öppna boxarna och välj vilka enheter som är inkopplade.
4: Skapa grupper för lampor som hör ihop.
5: Lägg till brytare, fjärrkontroller och sensorer och välj vad de styr.
6: Skapa scener för dina favoritstämningar.
7: Öppna **Översikt** och gå igenom checklistan.
8: Tryck på **Slutför installationen** för att dela nätverket eller använda det själv.`,
    },
  },
  setup_mode: {
    title: 'Installationsläge',
    description1: {
      text: `# Installationsläge
Appen har två lägen. Du byter mellan dem högst upp i inställningarna.

**Installationsläget** är till för att bygga ett nätverk: lägg till enheter, sätt dem i rum och grupper och välj vad brytarna styr. Översikten visar vad som återstår.

**Kontrolläget** är för vardagen: dina favoriter och rum finns på startsidan, och scheman tänder och släcker lamporna av sig själva.

Du kan byta när som helst. Enheter och inställningar förblir som de är.`,
    },
  },
  network_create: {
    title: 'Skapa/importera Mesh-nätverk',
    description1: {
      text: `# Skapa ett nätverk
1: Öppna inställningarna och tryck på **Lämna**. Du ser nu alla dina nätverk.
2: Tryck på **Lägg till nätverk** eller plustecknet och sedan på **Skapa nätverk**.
3: Ge nätverket ett namn.
4: Välj de rum du behöver. Du kan lägga till fler senare.
5: Tryck på **Skapa nätverk** eller **Skapa**.

# Importera ett nätverk
1: Öppna inställningarna och tryck på **Lämna**. Du ser nu alla dina nätverk.
2: Tryck på **Lägg till nätverk** eller plustecknet.
3: Har du en fil? Tryck på **Importera nätverk** och välj .linvo-filen. Har du en QR-kod? Tryck på **Skanna QR-kod**.

Du kan också trycka på en .linvo-fil i dina meddelanden och öppna den med den här appen.`,
    },
  },
  room: {
    title: 'Skapa rum',
    description1: {
      text: `# Skapa rum
Rum håller ordning på dina enheter, och du kan styra alla lampor i ett rum på en gång.

1: Öppna inställningarna och byt till installationsläge.
2: Tryck på **Nätverksinställningar** och sedan på **Rum**.
3: Tryck på **Lägg till rum** eller plustecknet.
4: Ange ett namn och välj en symbol.
5: Tryck på **Skapa rum** eller **Klar**.

Du kan också skapa ett rum medan du lägger till en enhet.

# Ändra eller ta bort ett rum
Öppna rummet och använd menyn högst upp för att byta namn på det, flytta dess enheter eller ta bort det. Varje nätverk behåller minst ett rum.`,
    },
  },
  led_status: {
    title: 'Enhetens statuslysdiod',
    description1: {
      text: `# Enhetens statuslysdiod
Många enheter har en liten lysdiod som visar vad de gör.

- **Lysdioden blinkar regelbundet:** enheten väntar på att läggas till i ett nätverk.
- **Lysdioden blinkar inte:** enheten är kanske redan med i ett nätverk, eller så saknar den ström.

Vad andra signaler betyder skiljer sig mellan enheterna. Det står i enhetens bruksanvisning.

# Vilken enhet är det?
Ser du flera enheter i listan när du lägger till en? Tryck på symbolen i början av en rad. Enheten visar då vilken den är, till exempel genom att blinka. Tryck på symbolen igen för att sluta.`,
    },
  },
  device_add: {
    title: 'Lägga till enhet',
    description1: {
      text: `# Lägga till enhet
1: Slå på enheten och håll dig nära den.
2: Byt till installationsläge, öppna fliken **Enheter** och tryck på **Lägg till enhet** eller plustecknet.
3: Vänta tills enheten visas i listan och tryck på den.
4: Ge den ett namn och välj dess rum.
5: Tryck på **Lägg till i nätverket** eller **Lägg till** och vänta tills appen är klar. Håll appen öppen.

För batteridrivna enheter: håll valfri knapp intryckt när appen ber dig väcka enheten.

# Finns enheten inte i listan?
- Kontrollera att den har ström och att Bluetooth är på.
- Gå närmare och tryck på **Sök igen**.
- Har enheten använts förut? Den är kanske fortfarande med i ett annat nätverk. Återställ den först, som det beskrivs på sidan **Återställa enhet**.

# Misslyckades det?
Tryck på **Försök igen**. Om det inte hjälper återställer du enheten och börjar om.`,
    },
  },
  device_configure: {
    title: 'Konfigurera enhet',
    description1: {
      text: `# Konfigurera enhet
De flesta lampor fungerar direkt när du har lagt till dem. Vissa enheter behöver veta mer. Byt till installationsläge och öppna fliken **Enheter**.

- **Boxar:** öppna boxen och tryck på **Lägg till enheter**. Välj vad som är inkopplat i varje port.
- **Väggbrytare:** öppna brytaren och tryck på **Snabbinstallation**. Välj vad den styr.
- **Fjärrkontroller och sensorer:** öppna enheten och tryck på **Anslut**. Välj vad den styr.
- **Gateway:** följ stegen på sidan **Gateway och Amazon Alexa**.

Checklistan i **Översikt** visar vilka sensorer som inte är anslutna än.

# Ändra senare
Öppna enheten och använd menyn högst upp. Där kan du byta namn på enheten, flytta den till ett annat rum, öppna dess inställningar eller, för boxar, trycka på **Konfigurera om**.`,
    },
  },
  device_reset: {
    title: 'Återställa enhet',
    description1: {
      text: `# Återställa enhet
En enhet kan bara vara med i ett nätverk. Återställ den innan du lägger till den i ett annat.

# Enheten är i ditt nätverk
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna enheten och menyn högst upp.
3: Tryck på **Ta bort** och bekräfta.

Appen tar bort enheten och återställer den. Utan anslutning till nätverket kan du bara glömma enheten. Då måste du återställa den själv.

# Enheten är i ett annat nätverk
1: Öppna inställningarna och byt till installationsläge.
2: Tryck på **Expertinställningar** och sedan på **Återställ enheter via appen**.
3: Stäng av enheten och slå på den igen.
4: Vänta tills den har funnits i listan i minst tre sekunder och tryck på den.

För batteridrivna enheter: håll valfri knapp intryckt tills enheten har återställts.

# Återställa för hand
Många enheter har en återställningsknapp. Enhetens bruksanvisning visar var den sitter och hur länge du ska trycka på den.`,
    },
  },
  device_ota: {
    title: 'Uppdatera firmware',
    description1: {
      text: `# Uppdatera firmware
Uppdateringar ger nya funktioner och gör enheterna mer tillförlitliga. Appen har dem med sig, så du behöver inte ladda ner något.

1: Byt till installationsläge, öppna **Översikt** och tryck på **Uppdatera firmware**.
2: Välj ett rum, gå dit och tryck på **Jag är här**.
3: Tryck på en enhet för att uppdatera den. Håll dig nära den och håll appen öppen.

Om du vill uppdatera en enda enhet öppnar du den och dess meny. Tryck på **Inställningar**, **Firmwareversion** och sedan på **Uppdatera**.

För batteridrivna enheter: håll en av knapparna intryckt tills uppdateringen är klar.

# Misslyckades uppdateringen?
Försök först igen. Om enheten inte längre svarar sätter du den i uppdateringsläge:

1: Öppna inställningarna i installationsläget och tryck på **Expertinställningar** och sedan på **Uppdateringsläge via appen**.
2: Stäng av enheten och slå på den igen.
3: Vänta tills den har funnits i listan i minst tre sekunder och tryck på den.
4: Listan **Enheter i uppdateringsläge** öppnas. Tryck på enheten där för att uppdatera den.`,
    },
  },
  migration: {
    title: 'Migrering från app 1.x till app 2.x',
    description1: {
      text: `# Migrering från app 1.x till app 2.x
I nätverk från den första appen behöver alla enheter uppdateras. Appen gör det rum för rum.

1: Dela nätverket från den gamla appen och importera det i den här.
2: Byt till installationsläge, öppna **Översikt** och tryck på **Uppdatera firmware**.
3: Välj ett rum, gå dit och tryck på **Jag är här**.
4: Tryck på **Uppdatera alla**, eller på en enhet i taget. Appen säger till när en brytare måste väckas.

För varje enhet läser appen inställningarna, återställer enheten, uppdaterar dess firmware och lägger tillbaka inställningarna så långt det går. Det tar upp till två minuter per enhet.

**Viktigt:** använd inte den gamla appen för nätverket när du väl har börjat. Stäng den på alla telefoner.

# Om något går fel
- Håll dig nära enheten och försök igen.
- Om en enhet misslyckas gång på gång återställer du den, lägger till den igen och väljer dess inställningar på nytt.

# Inte redo än?
Du kan ändå styra dina enheter med den här appen. Slutför migreringen först om du vill ändra något i nätverket.`,
    },
  },
  compatibility: {
    title: 'Kompatibilitet',
    description1: {
      text: `# Kompatibilitet
Appen fungerar med Orvanta-enheter för Linvo Mesh och med utvalda enheter från andra tillverkare:

- **Jung:** väggbrytare, uttag och rörelsesensorer från JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC-lampor och R One
- **Steinel:** lampor och sensorer med Bluetooth Mesh
- **Ledvance:** Bluetooth Mesh-uttag
- **Kesseboehmer:** luckbeslaget Plindo
- **EnOcean:** Bluetooth-brytare med en eller två vippor

Sidan **Operativsystem som stöds** visar vilka telefoner du kan använda.`,
    },
  },
};
