export default {
  device_placement: {
    title: 'Het apparaat goed plaatsen',
    description1: {
      text: `# Het apparaat goed plaatsen
Je apparaten praten draadloos met elkaar. Hoe goed dat gaat, hangt af van waar je ze plaatst.

- Houd elk apparaat dicht bij een ander op netstroom: in dezelfde kamer of de kamer ernaast.
- Vermijd metaal, spiegels en dik beton ertussen. Installeer geen apparaat in een gesloten metalen kast.
- Houd je apparaten uit de buurt van WiFi-routers en magnetrons.
- Ligt een kamer ver van alle andere? Plaats halverwege een apparaat op netstroom. Het stuurt berichten door.

_Tip_: Voeg een apparaat aan je netwerk toe en probeer het op zijn plek uit voordat je het vastmaakt.

# Als een apparaat traag antwoordt
Verplaats het een beetje, of voeg een apparaat op netstroom toe tussen dit apparaat en het volgende. Lees meer op de pagina **Bereik**.`,
    },
  },
  setup_order: {
    title: 'Volgorde van installeren',
    description1: {
      text: `# Volgorde van installeren
Dit is de snelste volgorde:

1: Maak een netwerk en kies de kamers.
2: Voeg alle apparaten op netstroom toe, zoals lampen en boxen. Ze maken je netwerk groter en betrouwbaarder.
3: Open je boxen en kies welke apparaten zijn aangesloten.
4: Maak groepen voor lampen die bij elkaar horen.
5: Voeg schakelaars, afstandsbedieningen en sensoren toe en kies wat ze bedienen.
6: Maak scènes voor je favoriete momenten.
7: Open het **Dashboard** en werk de checklist af.
8: Tik op **Installatie voltooien** om het netwerk te delen of zelf te gebruiken.`,
    },
  },
  setup_mode: {
    title: 'Installatiemodus',
    description1: {
      text: `# Installatiemodus
De app heeft twee modi. Je wisselt ertussen bovenaan de instellingen.

**De installatiemodus** is om een netwerk op te bouwen: voeg apparaten toe, zet ze in kamers en groepen en kies wat je schakelaars bedienen. Het dashboard laat zien wat er nog moet gebeuren.

**De bedieningsmodus** is voor elke dag: je favorieten en kamers staan op de startpagina, en schema's schakelen je lampen vanzelf in en uit.

Je kunt altijd wisselen. Je apparaten en instellingen blijven zoals ze zijn.`,
    },
  },
  network_create: {
    title: 'Mesh-netwerk maken/importeren',
    description1: {
      text: `# Een netwerk maken
1: Open de instellingen en tik op **Verlaten**. Je ziet nu al je netwerken.
2: Tik op **Netwerk toevoegen** of het plusteken en dan op **Netwerk maken**.
3: Geef het netwerk een naam.
4: Kies de kamers die je nodig hebt. Je kunt later meer kamers toevoegen.
5: Tik op **Netwerk maken** of **Maken**.

# Een netwerk importeren
1: Open de instellingen en tik op **Verlaten**. Je ziet nu al je netwerken.
2: Tik op **Netwerk toevoegen** of het plusteken.
3: Heb je een bestand? Tik op **Netwerk importeren** en kies het .linvo-bestand. Heb je een QR-code? Tik op **QR-code scannen**.

Je kunt ook in je berichten op een .linvo-bestand tikken en het met deze app openen.`,
    },
  },
  room: {
    title: 'Kamer maken',
    description1: {
      text: `# Kamer maken
Kamers brengen orde in je apparaten, en je kunt alle lampen van een kamer tegelijk bedienen.

1: Open de instellingen en ga naar de installatiemodus.
2: Tik op **Netwerkinstellingen** en dan op **Kamers**.
3: Tik op **Kamer toevoegen** of het plusteken.
4: Voer een naam in en kies een symbool.
5: Tik op **Kamer maken** of **Gereed**.

Je kunt ook een kamer maken terwijl je een apparaat toevoegt.

# Een kamer wijzigen of verwijderen
Open de kamer en gebruik het menu bovenaan om de naam te wijzigen, de apparaten te verplaatsen of de kamer te verwijderen. Elk netwerk houdt minstens één kamer.`,
    },
  },
  led_status: {
    title: 'Status-led van het apparaat',
    description1: {
      text: `# Status-led van het apparaat
Veel apparaten hebben een kleine led die laat zien wat ze doen.

- **De led knippert regelmatig:** het apparaat wacht tot het aan een netwerk wordt toegevoegd.
- **De led knippert niet:** het apparaat hoort misschien al bij een netwerk, of het heeft geen stroom.

Wat andere signalen betekenen, verschilt per apparaat. Je vindt het in de handleiding van het apparaat.

# Welk apparaat is het?
Zie je meerdere apparaten in de lijst als je er een toevoegt? Tik op het symbool aan het begin van een regel. Het apparaat laat dan zien welk het is, bijvoorbeeld door te knipperen. Tik nog een keer op het symbool om te stoppen.`,
    },
  },
  device_add: {
    title: 'Apparaat toevoegen',
    description1: {
      text: `# Apparaat toevoegen
1: Schakel het apparaat in en blijf in de buurt.
2: Ga naar de installatiemodus, open het tabblad **Apparaten** en tik op **Apparaat toevoegen** of het plusteken.
3: Wacht tot je apparaat in de lijst staat en tik het aan.
4: Geef het een naam en kies de kamer.
5: Tik op **Aan netwerk toevoegen** of **Toevoegen** en wacht tot de app klaar is. Houd de app open.

Bij apparaten op batterijen: houd een willekeurige knop ingedrukt als de app vraagt om het apparaat wakker te maken.

# Staat je apparaat niet in de lijst?
- Controleer of het stroom heeft en of Bluetooth is ingeschakeld.
- Ga dichterbij en tik op **Opnieuw zoeken**.
- Is het apparaat al eerder gebruikt? Misschien hoort het nog bij een ander netwerk. Reset het eerst, zoals op de pagina **Apparaat resetten** staat.

# Is het toevoegen mislukt?
Tik op **Opnieuw proberen**. Helpt dat niet? Reset het apparaat en begin opnieuw.`,
    },
  },
  device_configure: {
    title: 'Apparaat configureren',
    description1: {
      text: `# Apparaat configureren
De meeste lampen werken meteen nadat je ze hebt toegevoegd. Sommige apparaten moeten meer weten. Ga naar de installatiemodus en open het tabblad **Apparaten**.

- **Boxen:** open de box en tik op **Apparaten toevoegen**. Kies wat op elke poort is aangesloten.
- **Wandschakelaars:** open de schakelaar en tik op **Snel instellen**. Kies wat hij bedient.
- **Afstandsbedieningen en sensoren:** open het apparaat en tik op **Verbinden**. Kies wat het bedient.
- **Gateway:** volg de stappen op de pagina **Gateway en Amazon Alexa**.

De checklist op het **Dashboard** laat zien welke sensoren nog niet verbonden zijn.

# Later wijzigen
Open het apparaat en gebruik het menu bovenaan. Daar kun je de naam wijzigen, het apparaat naar een andere kamer verplaatsen, de instellingen openen of, bij boxen, op **Opnieuw configureren** tikken.`,
    },
  },
  device_reset: {
    title: 'Apparaat resetten',
    description1: {
      text: `# Apparaat resetten
Een apparaat kan maar bij één netwerk horen. Reset het voordat je het aan een ander toevoegt.

# Het apparaat zit in je netwerk
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open het apparaat en het menu bovenaan.
3: Tik op **Verwijderen** en bevestig.

De app verwijdert het apparaat en reset het. Zonder verbinding met je netwerk kun je het apparaat alleen vergeten. Je moet het dan zelf resetten.

# Het apparaat zit in een ander netwerk
1: Open de instellingen en ga naar de installatiemodus.
2: Tik op **Expertinstellingen** en dan op **Apparaten resetten via de app**.
3: Schakel het apparaat uit en weer in.
4: Wacht tot het minstens drie seconden in de lijst staat en tik het aan.

Bij apparaten op batterijen: houd een willekeurige knop ingedrukt tot het apparaat is gereset.

# Met de hand resetten
Veel apparaten hebben een resetknop. In de handleiding van het apparaat staat waar die zit en hoe lang je erop moet drukken.`,
    },
  },
  device_ota: {
    title: 'Firmware bijwerken',
    description1: {
      text: `# Firmware bijwerken
Updates brengen nieuwe functies en maken je apparaten betrouwbaarder. De app heeft ze al bij zich, dus je hoeft niets te downloaden.

1: Ga naar de installatiemodus, open het **Dashboard** en tik op **Firmware bijwerken**.
2: Kies een kamer, ga erheen en tik op **Ik ben er**.
3: Tik op een apparaat om het bij te werken. Blijf in de buurt en houd de app open.

Wil je één apparaat bijwerken? Open het en zijn menu. Tik op **Instellingen**, **Firmwareversie** en dan op **Bijwerken**.

Bij apparaten op batterijen: houd een van de knoppen ingedrukt tot de update klaar is.

# Is de update mislukt?
Probeer het eerst opnieuw. Antwoordt het apparaat niet meer? Zet het dan in de updatemodus:

1: Open de instellingen in de installatiemodus en tik op **Expertinstellingen** en dan op **Updatemodus via de app**.
2: Schakel het apparaat uit en weer in.
3: Wacht tot het minstens drie seconden in de lijst staat en tik het aan.
4: De lijst **Apparaten in de updatemodus** gaat open. Tik daar op het apparaat om het bij te werken.`,
    },
  },
  migration: {
    title: 'Migratie van app 1.x naar app 2.x',
    description1: {
      text: `# Migratie van app 1.x naar app 2.x
In netwerken uit de eerste app hebben alle apparaten een update nodig. De app doet dit kamer voor kamer.

1: Deel het netwerk vanuit de oude app en importeer het in deze.
2: Ga naar de installatiemodus, open het **Dashboard** en tik op **Firmware bijwerken**.
3: Kies een kamer, ga erheen en tik op **Ik ben er**.
4: Tik op **Alles bijwerken**, of op de apparaten een voor een. De app vertelt je wanneer je een schakelaar wakker moet maken.

Van elk apparaat leest de app de instellingen, reset het, werkt de firmware bij en zet de instellingen zo veel mogelijk terug. Dat duurt tot twee minuten per apparaat.

**Belangrijk:** gebruik de oude app niet meer voor dit netwerk zodra je bent begonnen. Sluit hem op alle telefoons.

# Als er iets misgaat
- Blijf dicht bij het apparaat en probeer het opnieuw.
- Blijft het bij een apparaat mislukken? Reset het, voeg het opnieuw toe en kies de instellingen opnieuw.

# Nog niet zover?
Je kunt je apparaten toch met deze app bedienen. Voltooi eerst de migratie als je iets in je netwerk wilt wijzigen.`,
    },
  },
  compatibility: {
    title: 'Compatibiliteit',
    description1: {
      text: `# Compatibiliteit
De app werkt met Orvanta-apparaten voor Linvo Mesh en met een aantal apparaten van andere merken:

- **Jung:** wandschakelaars, stopcontacten en bewegingssensoren van JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC-lampen en R One
- **Steinel:** lampen en sensoren met Bluetooth Mesh
- **Ledvance:** Bluetooth Mesh-stopcontact
- **Kesseboehmer:** klepbeslag Plindo
- **EnOcean:** Bluetooth-schakelaars met een of twee wippen

Op de pagina **Ondersteunde besturingssystemen** staat welke telefoons je kunt gebruiken.`,
    },
  },
};
