export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Generell informasjon
Zentrio-bokser tar lysene i møblene dine med i nettverket. Du plugger lys og andre enheter inn i portene på boksen og styrer hver av dem i appen.

1: Legg til boksen som en hvilken som helst annen enhet.
2: Åpne boksen, og trykk på **Legg til enheter**.
3: Velg for hver port hva som er plugget inn, og trykk på **Neste**.

Noen bokser kjenner allerede lysene sine og er klare til bruk med en gang.

# Boks med 6 porter
![Boks med 6 porter](local://img1)
1: Strøminngang
2: Strømutgang
3: Porter for lys og andre enheter
4: Sensorport

# Boks med 4 porter
![Boks med 4 porter](local://img2)
1: Strøminngang
2: Strømutgang
3: Porter for lys og andre enheter

# Boks med 2 porter
![Boks med 2 porter](local://img3)
1: Strøminngang
2: Strømutgang
3: Porter for lys og andre enheter

# Dette kan boksen
![Tilbakestillingsknapp og status-LED](local://img4)
1: Tilbakestillingsknapp
2: Status-LED

- Boksen sender meldinger videre til andre enheter.
- En sensor i sensorporten kan styre en hvilken som helst gruppe.
- Du kan lære inn en EnOcean-bryter.
- Har du plugget inn noe annet? Bytt til oppsettmodus, og åpne fanen **Enheter**. Åpne boksen og menyen, og trykk på **Konfigurer på nytt**.

Hvor boksen bør stå, kan du lese på siden **Plasser enheten riktig**.`,
    },
  },
  wallswitch: {
    title: 'Veggbryter',
    description1: {
      text: `# Veggbryter
Veggbryteren går på batteri, så du kan sette den der du vil. Hver knapp kan styre et rom, en gruppe eller en scene.

# Koble til alle knappene samtidig
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne bryteren, og trykk på **Hurtigoppsett**.
3: Velg en gruppe, et rom eller noen enheter.
4: Hold inne en av knappene på bryteren når appen ber deg om å vekke den.

# Koble til hver knapp for seg
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne bryteren, og trykk på **Tilpass**.
3: Trykk på en knapp på bildet og deretter på **Koble til**, og velg hva den styrer.
4: Velg hva som skjer når du trykker på knappen, holder den inne eller dobbelttrykker.
5: Trykk på **Lagre**, og vekk bryteren.

# Koble en knapp til noe annet
Trykk på bytteikonet i delen **Styring**.

_Tips_: Reagerer bryteren sakte? Åpne menyen, og trykk på **Sjekk batteriet**.`,
    },
  },
  wallswitch_us: {
    title: 'Veggbryter US',
    description1: {
      text: `# Veggbryter US
Dette er veggbryteren for USA. Den går på batteri. Hver knapp kan styre et rom, en gruppe eller en scene.

1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne bryteren, og trykk på **Hurtigoppsett**.
3: Velg en gruppe, et rom eller noen enheter.
4: Hold inne en av knappene på bryteren når appen ber deg om å vekke den.

Vil du koble til hver knapp for seg, trykker du på **Tilpass** i stedet for **Hurtigoppsett**.`,
    },
  },
  remote: {
    title: 'Fjernkontroll',
    description1: {
      text: `# Fjernkontroll
Fjernkontrollen har seks kanaler. Hver kanal styrer sin egen gruppe eller sitt eget rom.

![Knappene på fjernkontrollen](local://img1)

1: **Midtknapp:** Et kort trykk slår på gruppen, et langt trykk slår den av.
2: **Kontrollhjul:** Gjør lysene lysere eller mørkere og endrer hvittone og farge.
3: **Knapp A, B og C:** Aktiverer scenene og forhåndsvalgene dine.

# Koble til en kanal
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne fjernkontrollen, og velg en kanal fra 1 til 6.
3: Trykk på **Koble til**, og velg en gruppe, et rom eller noen enheter.
4: Hold inne en av knappene på fjernkontrollen når appen ber deg om å vekke den.

# Velg scener for knappene
![Kanalene og sceneknappene på fjernkontrollen](local://img2)
1: Kanal 1 til 6
2: Sceneknapp A, B og C

Åpne kanalen, og trykk på **Knapp A**, **Knapp B** eller **Knapp C**. Velg en scene eller et forhåndsvalg, og trykk på **Lagre** eller **Ferdig**. Hver kanal har sine egne scener.

# Tilbakestill fjernkontrollen
![Tilbakestillingsknappen på fjernkontrollen](local://img3)

Det beste er å slette fjernkontrollen i appen mens du er koblet til nettverket. Hvis det ikke går, bruker du tilbakestillingsknappen som beskrevet i bruksanvisningen.`,
    },
  },
  remote_eco: {
    title: 'Eco-fjernkontroll',
    description1: {
      text: `# Eco-fjernkontroll
Eco-fjernkontrollen styrer én gruppe eller ett rom.

![Eco-fjernkontrollen](local://img1)

- **Kontrollhjul:** Gjør lysene lysere eller mørkere og endrer hvittone og farge.
- **Knapp 1 til 4:** Aktiverer scenene og forhåndsvalgene dine.

# Koble til fjernkontrollen
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne fjernkontrollen, og trykk på **Koble til**.
3: Velg en gruppe, et rom eller noen enheter.
4: Hold inne en av knappene på fjernkontrollen når appen ber deg om å vekke den.

# Velg scener for knappene
Åpne fjernkontrollen, og trykk på en av knappene. Velg en scene eller et forhåndsvalg, og trykk på **Lagre** eller **Ferdig**.`,
    },
  },
  furniture_switch: {
    title: 'Møbelbryter',
    description1: {
      text: `# Møbelbryter
Møbelbryteren er en liten bryter for møblene dine. Den går på batteri og styrer én gruppe eller ett rom.

1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne bryteren, og trykk på **Koble til**.
3: Velg en gruppe, et rom eller noen enheter.
4: Hold inne en av knappene på bryteren når appen ber deg om å vekke den.

Nå kan du slå lysene på og av, dimme dem og endre hvittone og farge.

Skal bryteren styre noe annet, trykker du på bytteikonet i delen **Styring**.`,
    },
  },
  two_channel_interface: {
    title: '2-kanalsgrensesnitt (80-230 V)',
    description1: {
      text: `# 2-kanalsgrensesnitt (80-230 V)
Grensesnittet tar vanlige veggbrytere med i nettverket ditt. Det har to innganger for brytere og én utgang for en lampe. I appen heter det **2-kanalsbryter**.

**Advarsel:** Denne enheten kobles til strømnettet. La en autorisert elektriker installere den.

1: Legg til grensesnittet som en hvilken som helst annen enhet. Du finner det nå to ganger i enhetslisten: Oppføringen med lyspæren er lampen på utgangen, oppføringen med bryteren er de to inngangene.
2: Åpne oppføringen med bryteren.
3: Trykk på **Hurtigoppsett**, og velg gruppen eller rommet som bryterne dine styrer.

Trykk på **Tilpass** i stedet hvis hver inngang skal ha sin egen oppgave.`,
    },
  },
  four_channel_interface: {
    title: '4-kanalsgrensesnitt (batteri)',
    description1: {
      text: `# 4-kanalsgrensesnitt (batteri)
Grensesnittet tar opptil fire vanlige trykknapper med i nettverket ditt. Det går på batteri. I appen heter det **4-kanalsbryter**.

1: Koble til trykknappene som vist i bruksanvisningen for grensesnittet.
2: Legg til grensesnittet som en hvilken som helst annen enhet. Hold inne en av trykknappene, så det holder seg våkent.
3: Åpne det, og trykk på **Hurtigoppsett** for å koble alle knappene til én gruppe eller ett rom, eller på **Tilpass** for å koble til hver knapp for seg.`,
    },
  },
  motion_sensor: {
    title: 'Bevegelsessensor',
    description1: {
      text: `# Bevegelsessensor
Møbelsensoren slår på lysene når den oppdager bevegelse, og slår dem av igjen når ingen er der. Den finnes både med batteri og for nettstrøm.

1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne sensoren, og trykk på **Koble til**.
3: Velg en gruppe, et rom eller noen enheter.
4: For sensoren med batteri: Beveg hånden foran den når appen ber deg om å vekke den.

# Still inn hvordan den reagerer
Bytt til oppsettmodus, og åpne fanen **Enheter**. Åpne sensoren, og trykk på **Innstillinger**:

- **Lysgrense:** Sensoren reagerer bare når det er mørkt nok.
- **Slå av etter:** Hvor lenge lysene er på etter den siste bevegelsen.
- **Nedtoningstid:** Hvor sakte lysene slukkes.
- **Slå på etter:** Hvor lenge sensoren venter før den slår på lysene.

Vil du ha mykere lys om natten? Trykk på **Ved bevegelse**, velg et forhåndsvalg, og trykk på **Koble til**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio-sensorer',
    description1: {
      text: `# Zentrio-sensorer
Noen bokser har en sensorport for en bryter, en dimmer eller en bevegelsessensor i møblene dine.

1: Plugg sensoren inn i sensorporten på boksen.
2: Bytt til oppsettmodus, og åpne fanen **Enheter**.
3: Åpne boksen og menyen, og trykk på **Konfigurer på nytt**.
4: Slå på **Sensorport**, og trykk på **Neste**.
5: Åpne sensoren, som nå er i enhetslisten, og trykk på **Koble til**.
6: Velg hva sensoren styrer. Det kan være en hvilken som helst gruppe eller et hvilket som helst rom, ikke bare lysene på denne boksen.`,
    },
  },
  modul_q: {
    title: 'Modul Q - taklampe',
    description1: {
      text: `# Modul Q - taklampe
Modul Q er en taklampe fra Rozize med justerbart hvitt: Du velger mellom varmt og kaldt lys.

- **Lysstyrke:** Åpne lampen, og dra i ringen.
- **Hvittone:** Åpne lampen, og trykk på **Fargetemperatur**.
- **Etter strømbrudd:** Åpne menyen til lampen, trykk på **Innstillinger**, og velg hvordan den starter.

**Advarsel:** Denne lampen kobles til strømnettet. La en autorisert elektriker installere den.`,
    },
  },
  cubic: {
    title: 'Cubic - taklampe',
    description1: {
      text: `# Cubic - taklampe
Cubic er en taklampe fra Rozize med justerbart hvitt: Du velger mellom varmt og kaldt lys.

- **Lysstyrke:** Åpne lampen, og dra i ringen.
- **Hvittone:** Åpne lampen, og trykk på **Fargetemperatur**.
- **Etter strømbrudd:** Åpne menyen til lampen, trykk på **Innstillinger**, og velg hvordan den starter.

**Advarsel:** Denne lampen kobles til strømnettet. La en autorisert elektriker installere den.`,
    },
  },
  q_four: {
    title: 'Q Four - taklampe',
    description1: {
      text: `# Q Four - taklampe
Q Four er en taklampe fra Rozize med justerbart hvitt: Du velger mellom varmt og kaldt lys.

- **Lysstyrke:** Åpne lampen, og dra i ringen.
- **Hvittone:** Åpne lampen, og trykk på **Fargetemperatur**.
- **Etter strømbrudd:** Åpne menyen til lampen, trykk på **Innstillinger**, og velg hvordan den starter.

**Advarsel:** Denne lampen kobles til strømnettet. La en autorisert elektriker installere den.`,
    },
  },
  zen: {
    title: 'ZEN - gulvlampe',
    description1: {
      text: `# ZEN - gulvlampe
ZEN er en lampe fra Rozize som står på gulvet. Den har justerbart hvitt: Du velger mellom varmt og kaldt lys.

- **Lysstyrke:** Åpne lampen, og dra i ringen.
- **Hvittone:** Åpne lampen, og trykk på **Fargetemperatur**.
- **Etter strømbrudd:** Åpne menyen til lampen, trykk på **Innstillinger**, og velg hvordan den starter.

_Tips_: Slå av lampen i appen eller med en bryter, og la støpselet stå i. Uten strøm kan den ikke sende meldinger videre til andre enheter.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge fra Rozize har to lys, ett som lyser ned og ett som lyser opp, og en sensor for hvert av dem. I appen finner du dem når du åpner Lighting Pad:

- **Downlight** og **Uplight:** Still inn lysstyrke og hvittone for hvert lys.
- **Downlight-sensor** og **Uplight-sensor:** Fra starten av styrer sensorene lysene i selve Lighting Pad.

# La en sensor styre noe annet
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne sensoren.
3: Trykk på bytteikonet i delen **Styring**.
4: Velg en gruppe, et rom eller noen enheter.

Trenger du ikke sensorene, trykker du på **Slå av sensorene** på siden til Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway og Amazon Alexa',
    description1: {
      text: `# Gateway og Amazon Alexa
Linvo Mesh Gateway kobler nettverket ditt til internett. Da kan du styre enhetene dine med stemmen via Amazon Alexa.

# Sett opp gatewayen
1: Legg til gatewayen som en hvilken som helst annen enhet.
2: Koble den til ruteren med en nettverkskabel.
3: Bytt til kontrollmodus. Under **Konfigurer gateway** på Hjem trykker du på **Start konfigurasjonen** og følger trinnene. Du trenger en Linvo Cloud-konto, som du kan opprette underveis.

# WiFi i stedet for kabel
Åpne innstillingene i oppsettmodus, og trykk på **Ekspertinnstillinger**. Slå på **Aktiver ekspertinnstillinger** og deretter **Aktiver WiFi-alternativ**. Når du setter opp gatewayen, ser du nå knappen **Bruk WiFi i stedet**.

# Koble til Alexa
1: Installer Alexa-appen, og logg inn med Amazon-kontoen din.
2: Bytt til kontrollmodus. Åpne innstillingene, og trykk på **Gateway**.
3: Trykk på **Koble til Alexa-skill**.
4: La Alexa styre enhetene dine.
5: La Alexa søke etter nye enheter.

Nå kan du for eksempel si: «Alexa, slå på kjøkkenet».`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance-stikkontakt',
    description1: {
      text: `# Ledvance-stikkontakt
Med denne stikkontakten kan du slå hvilken som helst lampe eller hvilket som helst apparat på og av i appen.

1: Plugg inn stikkontakten, og legg den til som en hvilken som helst annen enhet.
2: Åpne siden til stikkontakten, og trykk på knappen for å slå den på eller av.

Stikkontakten kan være med i rom og grupper sammen med Orvanta-enhetene dine, men ikke i scener.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME-veggbryter',
    description1: {
      text: `# JUNG HOME-veggbryter
_Merk_: JUNG HOME-produkter er ikke laget av ORVANTA. ORVANTA har ingen innflytelse på maskinvaren og firmwaren. Firmwaren oppdateres bare i appen fra Jung.

**Advarsel:** Dette produktet kobles til strømnettet. La en autorisert elektriker installere det.

## Sett opp bryteren
1: Legg til bryteren som en hvilken som helst annen enhet. Hvis den ikke er i listen, fjerner du den først fra appen fra Jung og tilbakestiller den.
2: Åpne bryteren. Hvis bildet ikke stemmer med bryteren din, trykker du på **Endre oppsett** og velger knappene eller vippene dine.
3: Trykk på **Hurtigoppsett** for å koble til alle knappene samtidig, eller på **Tilpass** for å koble til hver knapp for seg.

## Greit å vite
Bryteren kjenner to trykkmåter: trykk og hold inne.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO-stikkontakt',
    description1: {
      text: `# JUNG HOME SCHUKO-stikkontakt
_Merk_: JUNG HOME-produkter er ikke laget av ORVANTA. ORVANTA har ingen innflytelse på maskinvaren og firmwaren. Firmwaren oppdateres bare i appen fra Jung.

**Advarsel:** Dette produktet kobles til strømnettet. La en autorisert elektriker installere det.

## Sett opp stikkontakten
1: Legg til stikkontakten som en hvilken som helst annen enhet. Hvis den ikke er i listen, fjerner du den først fra appen fra Jung og tilbakestiller den.
2: Åpne siden til stikkontakten. Hvis appen sier at den ikke er konfigurert ennå, trykker du på **Konfigurer**.
3: Trykk på knappen for å slå stikkontakten på eller av.

## Greit å vite
Stikkontakten kan være med i rom og grupper, men ikke i scener. Tidsplaner for den må gjentas minst én dag i uken.`,
    },
  },
  steinel_devices: {
    title: 'Steinel-enheter',
    description1: {
      text: `# Steinel-enheter
Du kan bruke lys og bevegelsessensorer fra Steinel med Bluetooth Mesh sammen med de andre enhetene dine. Legg dem til som en hvilken som helst annen enhet.

- **Lys:** Åpne lyset for å slå det på eller av og dimme det.
- **Lys med sensor:** Lyset og sensoren er hver sin enhet i listen din.
- **Sensorer:** Åpne sensoren, trykk på **Koble til**, og velg hva den styrer.

**Advarsel:** Disse enhetene kobles til strømnettet. La en autorisert elektriker installere dem.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean-bryter
En EnOcean-bryter trenger ikke batteri. En nettdreven enhet i nærheten mottar signalet og sender det videre.`,
    },
  },
};
