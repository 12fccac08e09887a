export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Allmän information
Med Zentrio-boxar blir möblernas lampor en del av nätverket. Du kopplar in lampor och andra enheter i boxens portar och styr var och en av dem i appen.

1: Lägg till boxen som vilken annan enhet som helst.
2: Öppna boxen och tryck på **Lägg till enheter**.
3: Välj för varje port vad som är inkopplat och tryck på **Nästa**.

Vissa boxar känner redan till sina lampor och kan användas direkt.

# Box med 6 portar
![Box med 6 portar](local://img1)
1: Strömingång
2: Strömutgång
3: Portar för lampor och andra enheter
4: Sensorport

# Box med 4 portar
![Box med 4 portar](local://img2)
1: Strömingång
2: Strömutgång
3: Portar för lampor och andra enheter

# Box med 2 portar
![Box med 2 portar](local://img3)
1: Strömingång
2: Strömutgång
3: Portar för lampor och andra enheter

# Boxens funktioner
![Återställningsknapp och statuslysdiod](local://img4)
1: Återställningsknapp
2: Statuslysdiod

- Boxen skickar meddelanden vidare till andra enheter.
- En sensor i sensorporten kan styra vilken grupp som helst.
- Du kan lära in en EnOcean-brytare.
- Har du kopplat in något annat? Byt till installationsläge och öppna fliken **Enheter**. Öppna boxen och dess meny och tryck på **Konfigurera om**.

Var boxen ska sitta beskrivs på sidan **Placera enheten rätt**.`,
    },
  },
  wallswitch: {
    title: 'Väggbrytare',
    description1: {
      text: `# Väggbrytare
Väggbrytaren drivs med batteri, så du kan sätta den var du vill. Varje knapp kan styra ett rum, en grupp eller en scen.

# Anslut alla knappar på en gång
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna brytaren och tryck på **Snabbinstallation**.
3: Välj en grupp, ett rum eller några enheter.
4: Håll valfri knapp på brytaren intryckt när appen ber dig väcka den.

# Anslut varje knapp för sig
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna brytaren och tryck på **Anpassa**.
3: Tryck på en knapp på bilden, sedan på **Anslut**, och välj vad den styr.
4: Välj vad som händer när du trycker på knappen, håller den eller dubbeltrycker.
5: Tryck på **Spara** och väck brytaren.

# Anslut en knapp till något annat
Tryck på bytessymbolen i avsnittet **Styrning**.

_Tips_: Reagerar brytaren långsamt? Öppna dess meny och tryck på **Kontrollera batteriet**.`,
    },
  },
  wallswitch_us: {
    title: 'Väggbrytare US',
    description1: {
      text: `# Väggbrytare US
Det här är väggbrytaren för USA. Den drivs med batteri. Varje knapp kan styra ett rum, en grupp eller en scen.

1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna brytaren och tryck på **Snabbinstallation**.
3: Välj en grupp, ett rum eller några enheter.
4: Håll valfri knapp på brytaren intryckt när appen ber dig väcka den.

Om du vill ansluta varje knapp för sig trycker du på **Anpassa** i stället för **Snabbinstallation**.`,
    },
  },
  remote: {
    title: 'Fjärrkontroll',
    description1: {
      text: `# Fjärrkontroll
Fjärrkontrollen har sex kanaler. Varje kanal styr en egen grupp eller ett eget rum.

![Fjärrkontrollens reglage](local://img1)

1: **Mittersta knappen:** ett kort tryck tänder gruppen, ett långt släcker den.
2: **Kontrollhjul:** gör lamporna ljusare eller mörkare och ändrar vitton och färg.
3: **Knapparna A, B och C:** aktiverar dina scener och ljuslägen.

# Anslut en kanal
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna fjärrkontrollen och välj en kanal från 1 till 6.
3: Tryck på **Anslut** och välj en grupp, ett rum eller några enheter.
4: Håll valfri knapp på fjärrkontrollen intryckt när appen ber dig väcka den.

# Välj scener för knapparna
![Fjärrkontrollens kanaler och scenknappar](local://img2)
1: Kanal 1 till 6
2: Scenknapparna A, B och C

Öppna kanalen och tryck på **Knapp A**, **Knapp B** eller **Knapp C**. Välj sedan en scen eller ett ljusläge och tryck på **Spara** eller **Klar**. Varje kanal har egna scener.

# Återställ fjärrkontrollen
![Fjärrkontrollens återställningsknapp](local://img3)

Det bästa är att ta bort fjärrkontrollen i appen medan du är ansluten till nätverket. Om det inte går använder du återställningsknappen som det beskrivs i bruksanvisningen.`,
    },
  },
  remote_eco: {
    title: 'Eco-fjärrkontroll',
    description1: {
      text: `# Eco-fjärrkontroll
Eco-fjärrkontrollen styr en grupp eller ett rum.

![Eco-fjärrkontrollen](local://img1)

- **Kontrollhjul:** gör lamporna ljusare eller mörkare och ändrar vitton och färg.
- **Knapparna 1 till 4:** aktiverar dina scener och ljuslägen.

# Anslut fjärrkontrollen
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna fjärrkontrollen och tryck på **Anslut**.
3: Välj en grupp, ett rum eller några enheter.
4: Håll valfri knapp på fjärrkontrollen intryckt när appen ber dig väcka den.

# Välj scener för knapparna
Öppna fjärrkontrollen och tryck på en av knapparna. Välj sedan en scen eller ett ljusläge och tryck på **Spara** eller **Klar**.`,
    },
  },
  furniture_switch: {
    title: 'Möbelbrytare',
    description1: {
      text: `# Möbelbrytare
Möbelbrytaren är en liten brytare för dina möbler. Den drivs med batteri och styr en grupp eller ett rum.

1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna brytaren och tryck på **Anslut**.
3: Välj en grupp, ett rum eller några enheter.
4: Håll valfri knapp på brytaren intryckt när appen ber dig väcka den.

Nu kan du tända, släcka och dimra lamporna och ändra deras vitton och färg.

Om du vill ansluta brytaren till något annat trycker du på bytessymbolen i avsnittet **Styrning**.`,
    },
  },
  two_channel_interface: {
    title: '2-kanalsgränssnitt (80-230 V)',
    description1: {
      text: `# 2-kanalsgränssnitt (80-230 V)
Med gränssnittet blir vanliga väggbrytare en del av ditt nätverk. Det har två ingångar för brytare och en utgång för en lampa. I appen heter det **2-kanalsbrytare**.

**Varning:** enheten ansluts till elnätet. Låt en behörig elektriker installera den.

1: Lägg till gränssnittet som vilken annan enhet som helst. Det finns nu två gånger i din enhetslista: posten med lampsymbolen är lampan på utgången, posten med brytaren står för de två ingångarna.
2: Öppna posten med brytaren.
3: Tryck på **Snabbinstallation** och välj gruppen eller rummet som dina brytare styr.

Tryck på **Anpassa** i stället om du vill ge varje ingång en egen uppgift.`,
    },
  },
  four_channel_interface: {
    title: '4-kanalsgränssnitt (batteri)',
    description1: {
      text: `# 4-kanalsgränssnitt (batteri)
Med gränssnittet blir upp till fyra vanliga tryckknappar en del av ditt nätverk. Det drivs med batteri. I appen heter det **4-kanalsbrytare**.

1: Koppla in tryckknapparna som det visas i gränssnittets bruksanvisning.
2: Lägg till gränssnittet som vilken annan enhet som helst. Håll en av tryckknapparna intryckt så att det håller sig vaket.
3: Öppna det och tryck på **Snabbinstallation** för att ansluta alla knappar till en grupp eller ett rum, eller på **Anpassa** för att ansluta varje knapp för sig.`,
    },
  },
  motion_sensor: {
    title: 'Rörelsesensor',
    description1: {
      text: `# Rörelsesensor
Möbelsensorn tänder lamporna när den upptäcker rörelse och släcker dem när ingen är där. Den finns med batteri och för nätström.

1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna sensorn och tryck på **Anslut**.
3: Välj en grupp, ett rum eller några enheter.
4: För sensorn med batteri: rör handen framför den när appen ber dig väcka den.

# Ställ in hur den reagerar
Byt till installationsläge och öppna fliken **Enheter**. Öppna sensorn och tryck på **Inställningar**:

- **Ljusgräns:** sensorn reagerar bara när det är tillräckligt mörkt.
- **Släckningsfördröjning:** hur länge lamporna är tända efter den sista rörelsen.
- **Nedtoningstid:** hur långsamt lamporna släcks.
- **Tändningsfördröjning:** hur länge sensorn väntar innan den tänder lamporna.

Vill du ha mjukare ljus på natten? Tryck på **Vid rörelse**, välj ett ljusläge och tryck på **Anslut**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio-sensorer',
    description1: {
      text: `# Zentrio-sensorer
Vissa boxar har en sensorport för en brytare, en dimmer eller en rörelsesensor i dina möbler.

1: Koppla in sensorn i boxens sensorport.
2: Byt till installationsläge och öppna fliken **Enheter**.
3: Öppna boxen och dess meny och tryck på **Konfigurera om**.
4: Sätt på **Sensorport** och tryck på **Nästa**.
5: Öppna sensorn, som nu finns i din enhetslista, och tryck på **Anslut**.
6: Välj vad sensorn styr. Det kan vara vilken grupp eller vilket rum som helst, inte bara lamporna i den här boxen.`,
    },
  },
  modul_q: {
    title: 'Modul Q - taklampa',
    description1: {
      text: `# Modul Q - taklampa
Modul Q är en taklampa från Rozize med justerbart vitt: du väljer mellan varmt och kallt ljus.

- **Ljusstyrka:** öppna lampan och dra i ringen.
- **Vitton:** öppna lampan och tryck på **Färgtemperatur**.
- **Efter strömavbrott:** öppna lampans meny, tryck på **Inställningar** och välj hur den startar.

**Varning:** lampan ansluts till elnätet. Låt en behörig elektriker installera den.`,
    },
  },
  cubic: {
    title: 'Cubic - taklampa',
    description1: {
      text: `# Cubic - taklampa
Cubic är en taklampa från Rozize med justerbart vitt: du väljer mellan varmt och kallt ljus.

- **Ljusstyrka:** öppna lampan och dra i ringen.
- **Vitton:** öppna lampan och tryck på **Färgtemperatur**.
- **Efter strömavbrott:** öppna lampans meny, tryck på **Inställningar** och välj hur den startar.

**Varning:** lampan ansluts till elnätet. Låt en behörig elektriker installera den.`,
    },
  },
  q_four: {
    title: 'Q Four - taklampa',
    description1: {
      text: `# Q Four - taklampa
Q Four är en taklampa från Rozize med justerbart vitt: du väljer mellan varmt och kallt ljus.

- **Ljusstyrka:** öppna lampan och dra i ringen.
- **Vitton:** öppna lampan och tryck på **Färgtemperatur**.
- **Efter strömavbrott:** öppna lampans meny, tryck på **Inställningar** och välj hur den startar.

**Varning:** lampan ansluts till elnätet. Låt en behörig elektriker installera den.`,
    },
  },
  zen: {
    title: 'ZEN - golvlampa',
    description1: {
      text: `# ZEN - golvlampa
ZEN är en lampa från Rozize som står på golvet. Den har justerbart vitt: du väljer mellan varmt och kallt ljus.

- **Ljusstyrka:** öppna lampan och dra i ringen.
- **Vitton:** öppna lampan och tryck på **Färgtemperatur**.
- **Efter strömavbrott:** öppna lampans meny, tryck på **Inställningar** och välj hur den startar.

_Tips_: Släck lampan i appen eller med en brytare och låt kontakten sitta i. Utan ström kan den inte skicka meddelanden vidare till andra enheter.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge från Rozize har två lampor, en som lyser nedåt och en som lyser uppåt, och en sensor för var och en. I appen hittar du dem när du öppnar Lighting Pad:

- **Nedåtljus** och **Uppåtljus:** ställ in varje lampas ljusstyrka och vitton.
- **Nedåtljussensor** och **Uppåtljussensor:** till att börja med styr sensorerna lamporna i själva Lighting Pad.

# Låt en sensor styra något annat
1: Byt till installationsläge och öppna fliken **Enheter**.
2: Öppna sensorn.
3: Tryck på bytessymbolen i avsnittet **Styrning**.
4: Välj en grupp, ett rum eller några enheter.

Om du inte behöver sensorerna trycker du på **Stäng av sensorerna** på sidan för Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway och Amazon Alexa',
    description1: {
      text: `# Gateway och Amazon Alexa
Linvo Mesh Gateway ansluter ditt nätverk till internet. Sedan kan du styra dina enheter med rösten via Amazon Alexa.

# Installera gatewayen
1: Lägg till gatewayen som vilken annan enhet som helst.
2: Anslut den till din router med en nätverkskabel.
3: Byt till kontrolläge. Tryck på **Starta konfigurationen** under **Konfigurera gateway** på startsidan och följ stegen. Du behöver ett Linvo Cloud-konto, som du kan skapa på vägen.

# WiFi i stället för kabel
Öppna inställningarna i installationsläget och tryck på **Expertinställningar**. Sätt på **Aktivera expertinställningar** och sedan **Aktivera WiFi-option**. När du installerar gatewayen ser du nu knappen **Använd WiFi i stället**.

# Länka Alexa
1: Installera Alexa-appen och logga in med ditt Amazon-konto.
2: Byt till kontrolläge. Öppna inställningarna och tryck på **Gateway**.
3: Tryck på **Länka Alexa-skill**.
4: Låt Alexa styra dina enheter.
5: Låt Alexa söka efter nya enheter.

Nu kan du till exempel säga: "Alexa, tänd i köket".`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance-uttag',
    description1: {
      text: `# Ledvance-uttag
Med det här uttaget kan du sätta på och stänga av vilken lampa eller apparat som helst i appen.

1: Sätt det i ett vanligt eluttag och lägg till det som vilken annan enhet som helst.
2: Öppna uttagets sida och tryck på knappen för att sätta på eller stänga av det.

Uttaget kan vara med i rum och grupper tillsammans med dina Orvanta-enheter, men inte i scener.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME-väggbrytare',
    description1: {
      text: `# JUNG HOME-väggbrytare
_Obs_: Produkter från JUNG HOME tillverkas inte av ORVANTA. ORVANTA har inget inflytande över deras hårdvara och firmware. Deras firmware uppdateras bara i appen från Jung.

**Varning:** produkten ansluts till elnätet. Låt en behörig elektriker installera den.

## Installera brytaren
1: Lägg till brytaren som vilken annan enhet som helst. Om den inte finns i listan tar du först bort den ur appen från Jung och återställer den.
2: Öppna brytaren. Om bilden inte stämmer med din brytare trycker du på **Byt layout** och väljer dina knappar eller vippor.
3: Tryck på **Snabbinstallation** för att ansluta alla knappar på en gång, eller på **Anpassa** för att ansluta varje knapp för sig.

## Bra att veta
Brytaren känner till två gester: tryck och håll.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO-uttag',
    description1: {
      text: `# JUNG HOME SCHUKO-uttag
_Obs_: Produkter från JUNG HOME tillverkas inte av ORVANTA. ORVANTA har inget inflytande över deras hårdvara och firmware. Deras firmware uppdateras bara i appen från Jung.

**Varning:** produkten ansluts till elnätet. Låt en behörig elektriker installera den.

## Installera uttaget
1: Lägg till uttaget som vilken annan enhet som helst. Om det inte finns i listan tar du först bort det ur appen från Jung och återställer det.
2: Öppna uttagets sida. Om appen säger att det inte är konfigurerat än trycker du på **Konfigurera**.
3: Tryck på knappen för att sätta på eller stänga av uttaget.

## Bra att veta
Uttaget kan vara med i rum och grupper, men inte i scener. Dess scheman måste upprepas minst en dag i veckan.`,
    },
  },
  steinel_devices: {
    title: 'Steinel-enheter',
    description1: {
      text: `# Steinel-enheter
Du kan använda lampor och rörelsesensorer från Steinel med Bluetooth Mesh tillsammans med dina andra enheter. Lägg till dem som vilken annan enhet som helst.

- **Lampor:** öppna lampan för att tända, släcka och dimra den.
- **Lampor med sensor:** lampan och dess sensor är egna enheter i din lista.
- **Sensorer:** öppna sensorn, tryck på **Anslut** och välj vad den styr.

**Varning:** enheterna ansluts till elnätet. Låt en behörig elektriker installera dem.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean-brytare
En EnOcean-brytare behöver inget batteri. En nätdriven enhet i närheten tar emot dess signal och skickar den vidare.`,
    },
  },
};
