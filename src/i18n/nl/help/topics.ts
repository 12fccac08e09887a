import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Kamers',
    description1: {
      text: `# Kamers
Elk apparaat hoort bij één kamer. In de bedieningsmodus toont de startpagina je kamers: tik op het symbool van een kamer om alle lampen in of uit te schakelen, of open de kamer om ze te dimmen.

# Een apparaat naar een andere kamer verplaatsen
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open het apparaat en het menu bovenaan.
3: Tik op **Naar een andere kamer verplaatsen** en kies de kamer.

Wil je meerdere apparaten tegelijk verplaatsen? Open de instellingen in de installatiemodus. Tik op **Netwerkinstellingen** en dan op **Kamers**. Open de kamer en kies **Apparaten verplaatsen** in het menu.

Hoe je een kamer toevoegt, staat op de pagina **Kamer maken**.

# Favorieten
Je favoriete groepen, scènes en apparaten staan op de startpagina. Wil je er een toevoegen? Ga naar de bedieningsmodus, open hem en tik op de ster bovenaan. Tik nog een keer op de ster om hem te verwijderen.`,
    },
  },
  groups: {
    title: 'Groepen',
    description1: {
      text: `# Groepen
Met een groep bedien je meerdere apparaten tegelijk, zelfs in verschillende kamers. Een apparaat kan bij meerdere groepen horen.

1: Open het tabblad **Groepen** en tik op **Groep maken** of het plusteken.
2: Kies de apparaten.
3: Geef de groep een naam en een symbool.
4: Tik op **Groep maken** of **Toevoegen** en wacht tot de groep op de apparaten is opgeslagen.

# Een groep wijzigen
Open de groep en het menu. Met **Naam wijzigen** verander je de naam en het symbool, met **Wijzigen** de apparaten.

# Kun je een apparaat niet kiezen?
Elk apparaat heeft ruimte voor een vast aantal groepen. Haal het eerst uit een andere groep.`,
    },
  },
  scenes: {
    title: 'Scènes',
    description1: {
      text: `# Scènes
Een scène onthoudt hoe je je lampen hebt ingesteld. Eén tik en alles staat goed.

1: Open het tabblad **Scènes** en tik op **Scène maken** of het plusteken.
2: Kies de apparaten.
3: Stel elk apparaat in zoals je het wilt.
4: Geef de scène een naam en een symbool en tik op **Scène maken** of **Volgende**.

Je kunt scènes ook activeren met de knoppen van je schakelaars en afstandsbedieningen, met een schema of met je stem.

# Sferen
Elk netwerk heeft vier sferen voor alle lampen: **Helder**, **Gedimd**, **Nacht** en **Gezellig**. Wil je ze wijzigen? Open de instellingen en tik op **Netwerkinstellingen** en dan op **Sferen**.`,
    },
  },
  scheduling: {
    title: 'Tijdschakeling',
    description1: {
      text: `# Tijdschakeling
Met een schema gaan je apparaten vanzelf aan en uit.

1: Ga naar de bedieningsmodus en open het tabblad **Schema's**.
2: Tik op **Schema maken** of het plusteken en voer een naam in.
3: Kies een kamer, een groep, een scène of alle apparaten.
4: Kies wat er moet gebeuren en wanneer. Je kunt ook een eindtijd instellen.
5: Kies de dagen waarop het schema zich herhaalt en tik op **Maken** of **Opslaan**.

Het schema staat in je apparaten. Het werkt ook als je telefoon uit staat of niet thuis is.

# Goed om te weten
- Zonder herhaaldagen loopt een schema maar één keer.
- Apparaten van Jung hebben minstens één herhaaldag nodig.
- Open na stroomuitval de app en maak verbinding met je netwerk, zodat je apparaten weer de juiste tijd hebben.
- Open de app minstens elk half jaar een keer thuis. Je apparaten kennen alleen de eerstvolgende overgang naar zomer- of wintertijd.`,
    },
  },
  poweroff_behaviour: {
    title: 'Gedrag na stroomuitval',
    description1: {
      text: `# Gedrag na stroomuitval
Jij kiest wat je lampen doen als de stroom terugkomt:

- **Uit:** de lampen blijven uit.
- **Laatste stand:** de lampen zijn weer zoals ervoor.
- **Eigen stand:** elke lamp start met de helderheid en kleur die je ervoor hebt ingesteld.

# Voor alle lampen
Open de instellingen en tik op **Netwerkinstellingen** en dan op **Gedrag na stroomuitval**. Je keuze geldt voor lampen die je vanaf nu toevoegt. Wil je ook je bestaande lampen wijzigen? Tik dan op **Instellen voor alle apparaten**.

# Voor één lamp
1: Stel de helderheid en kleur in waarmee de lamp moet starten.
2: Open het menu, tik op **Instellingen** en dan op **Gedrag na stroomuitval**.
3: Kies **Eigen stand** en tik op **Huidige instellingen gebruiken**.`,
    },
  },
  lock_mode: {
    title: 'App vergrendelen',
    description1: {
      text: `# App vergrendelen
Vergrendel de app om je netwerk te beschermen tegen ongewenste wijzigingen, bijvoorbeeld door kinderen of gasten. Iedereen kan je apparaten nog bedienen, maar niemand kan iets toevoegen, wijzigen of verwijderen.

1: Ga naar de bedieningsmodus en open de instellingen.
2: Tik op **Vergrendelen** en dan op **Activeren**.
3: Voer een pincode van vier cijfers in en herhaal hem om hem te bevestigen.

# De app ontgrendelen
Open de instellingen, tik op **Ontgrendelen** en voer je pincode in. Daarmee wordt de pincode ook verwijderd: de volgende keer kies je een nieuwe.

**Belangrijk:** onthoud je pincode. De app kan hem niet laten zien.

**Pincode vergeten?** Verwijder de app en installeer hem opnieuw. Daarmee verdwijnen ook je netwerken van deze telefoon. Controleer dus eerst of ze op een andere telefoon of in de cloud staan.`,
    },
  },
  network_management: {
    title: 'Netwerken beheren',
    description1: {
      text: `# Netwerken beheren
Je kunt meerdere netwerken hebben, bijvoorbeeld voor je huis en je kantoor. De app bedient er één tegelijk.

Open de instellingen en tik op **Verlaten** om al je netwerken te zien. Tik dan op een netwerk:

- **Verbinden** opent het. Kies eerst de installatiemodus of de bedieningsmodus.
- **Delen** stuurt het naar iemand anders.
- **Archiveren** zet het bij de gearchiveerde netwerken. Tik op **Uit archief halen** om het weer te gebruiken.
- **Vergeten** verwijdert het van deze telefoon. De apparaten blijven werken, maar deze telefoon kan ze niet meer bedienen.

**Belangrijk:** zonder het bestand is een vergeten netwerk voorgoed weg, en moet je alle apparaten resetten en opnieuw toevoegen. Deel het eerst en bewaar het bestand op een veilige plek.

# Netwerken in de cloud
Een netwerk met een gateway staat ook in je Linvo Cloud-account. Wil je het op een andere telefoon laden? Open daar de instellingen en tik op het accountsymbool bovenaan. Log in, tik op **Gesynchroniseerde netwerken** en dan op het downloadsymbool naast het netwerk.

Heeft die telefoon nog geen netwerk? Maak daar dan eerst een nieuw netwerk. Je kunt het later verwijderen met **Vergeten**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Ontwikkelaars kunnen de netwerken in hun Linvo Cloud-account via een web-API bereiken. Het adres is ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
De inhoud volgt binnenkort.`,
    },
  },
  app20: {
    title: 'Nieuw in app 2.0',
    description1: {
      text: `# Nieuw in app 2.0
Versie 2 is een helemaal nieuwe app:

- **Installatiemodus en bedieningsmodus:** de ene om je netwerk op te bouwen, de andere voor elke dag.
- **Startpagina:** je favorieten en kamers in één oogopslag.
- **Scènes** kunnen apparaten uit al je kamers bevatten.
- **Schema's** schakelen je apparaten vanzelf in en uit.
- **Linvo Cloud:** bedien je apparaten met je stem via Amazon Alexa.
- **Donker en licht:** kies het thema dat je mooi vindt, of laat het je telefoon volgen.

Heb je een netwerk uit de eerste app? Op de pagina **Migratie van app 1.x naar app 2.x** staat hoe je het meeneemt.`,
    },
  },
  mesh_network: {
    title: 'Wat is een "Mesh-netwerk"?',
    description1: {
      text: `# Wat is een Mesh-netwerk?
In een Mesh-netwerk kan elk apparaat berichten doorsturen naar de andere. Je telefoon hoeft maar één apparaat te bereiken en het bericht vindt zijn weg door je huis.

- **Geen internet nodig:** je apparaten praten via Bluetooth met elkaar.
- **Groot bereik:** elk apparaat op netstroom maakt het netwerk groter.
- **Betrouwbaar:** valt een apparaat uit, dan nemen berichten een andere weg.
- **Veilig:** alle berichten zijn versleuteld. Alleen telefoons met jouw netwerk kunnen je apparaten bedienen.`,
    },
  },
  network_range: {
    title: 'Bereik',
    description1: {
      text: `# Bereik
Hoe ver een apparaat reikt, hangt af van je huis. Muren, plafonds en metaal verzwakken het signaal, open ruimte niet.

Apparaten op netstroom sturen berichten door. Elk extra apparaat maakt je netwerk groter.

# Als een apparaat niet bereikbaar is
- Controleer of alle apparaten op netstroom stroom hebben. Haal de stroom niet van je lampen om ze uit te doen. Gebruik de app of een schakelaar uit je netwerk.
- Voeg een apparaat op netstroom toe tussen dit apparaat en het volgende.
- Ga met je telefoon dichter bij je apparaten staan.

Meer tips staan op de pagina **Het apparaat goed plaatsen**.`,
    },
  },
  supported_langauges: {
    title: 'Ondersteunde talen',
    description1: {
      text: `# Ondersteunde talen
De app spreekt:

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

De app volgt de taal van je telefoon. Spreekt hij die nog niet? Dan neemt hij de volgende in de talenlijst van je telefoon, en anders Engels.

Wil je een andere taal? Wijzig die in de instellingen van je telefoon en start de app opnieuw.`,
    },
  },
  supported_os: {
    title: 'Ondersteunde besturingssystemen',
    description1: {
      text: `# Ondersteunde besturingssystemen
- **Android:** versie 7 of nieuwer
- **iPhone en iPad:** iOS of iPadOS 16.4 of nieuwer

Je telefoon of tablet heeft Bluetooth nodig. Houd het systeem bijgewerkt voor de beste verbinding.

# Waarom vraagt Android om mijn locatie?
Tot en met Android 11 hebben apps toegang tot de locatie nodig om Bluetooth-apparaten te vinden. Deze app gebruikt je locatie nergens anders voor.`,
    },
  },
  mainspowered_devices: {
    title: 'Apparaten op netstroom',
    description1: {
      text: `# Apparaten op netstroom
Lampen, boxen, stopcontacten en de gateway hebben altijd stroom. Ze doen twee dingen: hun eigen taak en berichten doorsturen naar andere apparaten. Hoe meer je er hebt, hoe beter je netwerk werkt.

Haal de stroom er niet af om lampen uit te doen. Gebruik de app, een schakelaar of een sensor. Een apparaat zonder stroom kan niet

- worden bediend,
- berichten doorsturen,
- een schema starten.

**Waarschuwing:** laat apparaten die op netspanning worden aangesloten installeren door een erkende elektricien.`,
    },
  },
  batteypowered_devices: {
    title: 'Apparaten op batterijen',
    description1: {
      text: `# Apparaten op batterijen
Wandschakelaars, afstandsbedieningen en sommige sensoren werken op batterijen. Om energie te sparen slapen ze meestal en worden ze alleen wakker als je ze gebruikt. Ze sturen geen berichten door.

# Een apparaat wakker maken
Als je de instellingen van een apparaat wijzigt, vraagt de app om het wakker te maken:

- **Schakelaars en afstandsbedieningen:** houd een willekeurige knop ingedrukt tot het apparaat verbonden is.
- **Sensoren:** beweeg je hand voor de sensor.

# De batterij controleren
Ga naar de installatiemodus en open het tabblad **Apparaten**. Open het apparaat en zijn menu en tik op **Batterij controleren**. De app waarschuwt je ook op de startpagina als een batterij bijna leeg is.`,
    },
  },
  group_management: {
    title: 'Groepen beheren',
    description1: {
      text: `Open het tabblad **Groepen** om een groep te maken en de apparaten ervan te wijzigen.`,
    },
  },
  reset_update: {
    title: 'Resetten en bijwerken',
    subtitle: 'Je apparaten resetten of bijwerken',
    description1: {
      title: 'Een apparaat resetten of bijwerken',
      text: `Verwijder een apparaat in de app om het te resetten. Open het **Dashboard** en tik op **Firmware bijwerken** om je apparaten bij te werken.`,
    },
  },
  time_based_functionality: {
    title: "Schema's",
    subtitle: 'Je apparaten vanzelf laten aan- en uitgaan',
    description1: {
      title: 'Een schema maken',
      text: `Open het tabblad **Schema's** in de bedieningsmodus om apparaten op bepaalde tijden in en uit te schakelen.`,
    },
  },
  supported: {
    langauges: {
      title: 'Talen',
      subtitle: 'Talen van de app',
      description1: {
        title: 'De taal wijzigen',
        text: `De app spreekt de taal van je telefoon, of Engels als hij die taal niet kent.`,
      },
    },
    devices: {
      title: 'Apparaten',
      subtitle: 'Apparaten die met de app werken',
      description1: {
        title: 'Ondersteunde apparaten',
        text: `De app werkt met Orvanta-apparaten voor Linvo Mesh en met een aantal apparaten van andere merken.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh-netwerk',
      subtitle: 'Hoe je apparaten met elkaar praten',
      description1: {
        title: 'Wat is een Mesh-netwerk?',
        text: `In een Mesh-netwerk sturen apparaten berichten naar elkaar door. Je telefoon hoeft er maar één te bereiken.`,
      },
    },
    provisioning: {
      title: 'Apparaten toevoegen',
      subtitle: 'Hoe een apparaat in je netwerk komt',
      description1: {
        title: 'Wat gebeurt er als je een apparaat toevoegt?',
        text: `Als je een apparaat toevoegt, krijgt het de sleutels van je netwerk. Vanaf dat moment luistert het alleen nog naar jouw netwerk.`,
      },
    },
  },
};
