import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Camere',
    description1: {
      text: `# Camere
Fiecare dispozitiv aparține unei camere. În modul control, pagina principală îți arată camerele: atinge pictograma unei camere ca să îi aprinzi sau să îi stingi toate luminile sau deschide camera ca să le reglezi luminozitatea.

# Pune un dispozitiv în altă cameră
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide dispozitivul și meniul de sus.
3: Atinge **Mută în altă cameră** și alege camera.

Ca să muți mai multe dispozitive deodată, deschide setările în modul configurare. Atinge **Setări rețea**, apoi **Camere**. Deschide camera și alege **Mută dispozitive** din meniul ei.

Cum adaugi o cameră scrie pe pagina **Crearea unei camere**.

# Favorite
Grupurile, scenele și dispozitivele tale favorite sunt pe pagina principală. Ca să adaugi ceva, treci în modul control, deschide elementul și atinge steaua de sus. Atinge din nou steaua ca să îl scoți.`,
    },
  },
  groups: {
    title: 'Grupuri',
    description1: {
      text: `# Grupuri
Cu un grup controlezi mai multe dispozitive deodată, chiar și din camere diferite. Un dispozitiv poate face parte din mai multe grupuri.

1: Deschide fila **Grupuri** și atinge **Creează grup** sau semnul plus.
2: Alege dispozitivele.
3: Dă-i grupului un nume și un simbol.
4: Atinge **Creează grup** sau **Adaugă** și așteaptă până se salvează grupul în dispozitivele lui.

# Schimbă un grup
Deschide grupul și meniul lui. **Redenumește** schimbă numele și simbolul, **Editează** schimbă dispozitivele.

# Un dispozitiv nu poate fi ales?
Fiecare dispozitiv are loc pentru un anumit număr de grupuri. Scoate-l întâi din alt grup.`,
    },
  },
  scenes: {
    title: 'Scene',
    description1: {
      text: `# Scene
O scenă ține minte cum ai reglat luminile. O atingere și totul este gata.

1: Deschide fila **Scene** și atinge **Creează scenă** sau semnul plus.
2: Alege dispozitivele.
3: Reglează fiecare dispozitiv cum vrei.
4: Dă-i scenei un nume și un simbol și atinge **Creează scenă** sau **Înainte**.

Poți activa scenele și cu butoanele întrerupătoarelor și telecomenzilor, cu un program sau cu vocea.

# Presetări
Fiecare rețea are patru presetări pentru toate luminile ei: **Luminos**, **Atenuat**, **Noapte** și **Confortabil**. Ca să le schimbi, deschide setările și atinge **Setări rețea**, apoi **Presetări**.`,
    },
  },
  scheduling: {
    title: 'Control în funcție de oră',
    description1: {
      text: `# Control în funcție de oră
Cu un program, dispozitivele tale pornesc și se opresc singure.

1: Treci în modul control și deschide fila **Programe**.
2: Atinge **Creează program** sau semnul plus și introdu un nume.
3: Alege o cameră, un grup, o scenă sau toate dispozitivele.
4: Alege ce să se întâmple și când. Poți stabili și când se termină.
5: Alege zilele în care se repetă programul, apoi atinge **Creează** sau **Salvează**.

Programul este salvat în dispozitivele tale. Funcționează și când telefonul este oprit sau nu este acasă.

# Bine de știut
- Fără zile de repetare, un program rulează o singură dată.
- Dispozitivele Jung au nevoie de cel puțin o zi de repetare.
- După o pană de curent, deschide aplicația și conectează-te la rețea, ca dispozitivele să aibă din nou ora corectă.
- Deschide aplicația acasă cel puțin o dată la șase luni. Dispozitivele cunosc doar următoarea trecere la ora de vară sau de iarnă.`,
    },
  },
  poweroff_behaviour: {
    title: 'După o pană de curent',
    description1: {
      text: `# După o pană de curent
Tu alegi ce fac luminile când revine curentul:

- **Oprit:** luminile rămân stinse.
- **Ultima stare:** luminile sunt ca înainte.
- **Stare proprie:** fiecare lumină se aprinde cu luminozitatea și culoarea pe care i le-ai setat.

# Pentru toate luminile
Deschide setările și atinge **Setări rețea**, apoi **După o pană de curent**. Alegerea ta este valabilă pentru luminile pe care le adaugi de acum încolo. Ca să le schimbi și pe cele existente, atinge **Setează pentru toate dispozitivele**.

# Pentru o singură lumină
1: Reglează luminozitatea și culoarea cu care să se aprindă.
2: Deschide-i meniul, atinge **Setări**, apoi **După o pană de curent**.
3: Alege **Stare proprie** și atinge **Folosește setările actuale**.`,
    },
  },
  lock_mode: {
    title: 'Blocarea aplicației',
    description1: {
      text: `# Blocarea aplicației
Blochează aplicația ca să îți protejezi rețeaua de schimbări nedorite, de exemplu din partea copiilor sau a oaspeților. Toată lumea poate controla în continuare dispozitivele, dar nimeni nu poate adăuga, schimba sau șterge ceva.

1: Treci în modul control și deschide setările.
2: Atinge **Blochează**, apoi **Activează**.
3: Introdu un PIN din patru cifre și repetă-l ca să îl confirmi.

# Deblochează aplicația
Deschide setările, atinge **Deblochează** și introdu PIN-ul. Astfel PIN-ul se și șterge, așa că data viitoare alegi unul nou.

**Important:** ține minte PIN-ul. Aplicația nu ți-l poate arăta.

**Ai uitat PIN-ul?** Șterge aplicația și instaleaz-o din nou. Astfel se șterg și rețelele tale de pe acest telefon, așa că verifică mai întâi dacă ele sunt pe alt telefon sau în cloud.`,
    },
  },
  network_management: {
    title: 'Gestionarea rețelelor',
    description1: {
      text: `# Gestionarea rețelelor
Poți avea mai multe rețele, de exemplu pentru acasă și pentru birou. Aplicația controlează câte una pe rând.

Ca să îți vezi toate rețelele, deschide setările și atinge **Părăsește**. Apoi atinge o rețea:

- **Conectează** o deschide. Înainte de asta, alege modul configurare sau modul control.
- **Partajează** o trimite altcuiva.
- **Arhivează** o pune între rețelele arhivate. Atinge **Scoate din arhivă** ca să o folosești din nou.
- **Uită** o șterge de pe acest telefon. Dispozitivele funcționează în continuare, dar acest telefon nu le mai poate controla.

**Important:** fără fișierul ei, o rețea uitată este pierdută definitiv și trebuie să resetezi și să adaugi din nou toate dispozitivele. Partajeaz-o întâi și păstrează fișierul într-un loc sigur.

# Rețele în cloud
O rețea cu gateway este salvată și în contul tău Linvo Cloud. Ca să o încarci pe alt telefon, deschide acolo setările și atinge simbolul contului din partea de sus. Intră în cont, atinge **Rețele sincronizate**, apoi simbolul de descărcare de lângă rețea.

Dacă acel telefon nu are încă nicio rețea, creează întâi una nouă pe el. O poți șterge mai târziu cu **Uită**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Dezvoltatorii pot accesa rețelele din contul lor Linvo Cloud printr-un API web. Adresa lui este ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Conținutul va fi adăugat în curând.`,
    },
  },
  app20: {
    title: 'Noutățile aplicației 2.0',
    description1: {
      text: `# Noutățile aplicației 2.0
Versiunea 2 este o aplicație complet nouă:

- **Mod configurare și mod control:** unul pentru construirea rețelei, unul pentru fiecare zi.
- **Pagina principală:** favoritele și camerele dintr-o privire.
- **Scenele** pot cuprinde dispozitive din toate camerele.
- **Programele** pornesc și opresc singure dispozitivele.
- **Linvo Cloud:** controlează-ți dispozitivele vocal cu Amazon Alexa.
- **Întunecat și luminos:** alege tema care îți place sau las-o ca în telefon.

Ai o rețea din prima aplicație? Pagina **Migrarea de la aplicația 1.x la 2.x** îți arată cum o aduci aici.`,
    },
  },
  mesh_network: {
    title: 'Ce este o „rețea mesh”?',
    description1: {
      text: `# Ce este o rețea mesh?
Într-o rețea mesh, fiecare dispozitiv poate da mesaje mai departe celorlalte. Telefonul trebuie să ajungă doar la unul dintre ele, iar mesajul își găsește drumul prin casă.

- **Fără internet:** dispozitivele comunică între ele prin Bluetooth.
- **Rază mare:** fiecare dispozitiv alimentat permanent mărește rețeaua.
- **De încredere:** dacă un dispozitiv cade, mesajele merg pe alt drum.
- **Sigur:** toate mesajele sunt criptate. Doar telefoanele cu rețeaua ta îți pot controla dispozitivele.`,
    },
  },
  network_range: {
    title: 'Rază de acțiune',
    description1: {
      text: `# Rază de acțiune
Cât de departe ajunge un dispozitiv depinde de casa ta. Pereții, tavanele și metalul slăbesc semnalul, spațiul liber nu.

Dispozitivele alimentate permanent dau mesajele mai departe. Fiecare în plus îți mărește rețeaua.

# Dacă un dispozitiv este indisponibil
- Verifică dacă toate dispozitivele alimentate permanent au curent. Nu tăia curentul luminilor ca să le stingi. Folosește aplicația sau un întrerupător din rețea.
- Adaugă un dispozitiv alimentat permanent între el și următorul.
- Apropie-te cu telefonul de dispozitive.

Găsești mai multe sfaturi pe pagina **Locul potrivit pentru dispozitiv**.`,
    },
  },
  supported_langauges: {
    title: 'Limbi acceptate',
    description1: {
      text: `# Limbi acceptate
Aplicația vorbește:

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

Folosește limba telefonului. Dacă nu o vorbește încă, ia următoarea din lista de limbi a telefonului, iar altfel engleza.

Ca să schimbi limba, schimb-o în setările telefonului și repornește aplicația.`,
    },
  },
  supported_os: {
    title: 'Sisteme de operare acceptate',
    description1: {
      text: `# Sisteme de operare acceptate
- **Android:** versiunea 7 sau mai nouă
- **iPhone și iPad:** iOS sau iPadOS 16.4 sau mai nou

Telefonul sau tableta are nevoie de Bluetooth. Ține sistemul actualizat pentru cea mai bună conexiune.

# De ce îmi cere Android locația?
Până la Android 11, aplicațiile au nevoie de acces la locație ca să găsească dispozitive Bluetooth. Această aplicație nu îți folosește locația pentru nimic altceva.`,
    },
  },
  mainspowered_devices: {
    title: 'Dispozitive alimentate permanent',
    description1: {
      text: `# Dispozitive alimentate permanent
Luminile, controlerele, prizele și gateway-ul au mereu curent. Ele fac două lucruri: treaba lor și transmiterea mesajelor către alte dispozitive. Cu cât ai mai multe, cu atât rețeaua funcționează mai bine.

Nu le tăia curentul ca să stingi luminile. Folosește aplicația, un întrerupător sau un senzor. Un dispozitiv fără curent nu poate

- să fie controlat,
- să dea mesaje mai departe,
- să pornească un program.

**Atenție:** lasă un electrician calificat să instaleze dispozitivele care se conectează la rețeaua electrică.`,
    },
  },
  batteypowered_devices: {
    title: 'Dispozitive cu baterie',
    description1: {
      text: `# Dispozitive cu baterie
Întrerupătoarele de perete, telecomenzile și unii senzori merg cu baterii. Ca să economisească energie, dorm aproape tot timpul și se trezesc doar când le folosești. Nu dau mesaje mai departe.

# Trezește un dispozitiv
Când schimbi setările unui dispozitiv, aplicația îți cere să îl trezești:

- **Întrerupătoare și telecomenzi:** ține apăsat orice buton până se conectează dispozitivul.
- **Senzori:** mișcă mâna prin fața senzorului.

# Verifică bateria
Treci în modul configurare și deschide fila **Dispozitive**. Deschide dispozitivul și meniul lui și atinge **Verifică bateria**. Aplicația te avertizează și pe pagina principală când o baterie este aproape goală.`,
    },
  },
  group_management: {
    title: 'Gestionarea grupurilor',
    description1: {
      text: `Deschide fila **Grupuri** ca să creezi un grup și să îi schimbi dispozitivele.`,
    },
  },
  reset_update: {
    title: 'Resetare și actualizare',
    subtitle: 'Resetează sau actualizează-ți dispozitivele',
    description1: {
      title: 'Resetează sau actualizează un dispozitiv',
      text: `Șterge un dispozitiv din aplicație ca să îl resetezi. Ca să îți actualizezi dispozitivele, deschide **Panou** și atinge **Actualizează firmware-ul**.`,
    },
  },
  time_based_functionality: {
    title: 'Programe',
    subtitle: 'Lasă dispozitivele să pornească și să se oprească singure',
    description1: {
      title: 'Creează un program',
      text: `Deschide fila **Programe** în modul control ca să pornești și să oprești dispozitive la anumite ore.`,
    },
  },
  supported: {
    langauges: {
      title: 'Limbi',
      subtitle: 'Limbile aplicației',
      description1: {
        title: 'Schimbă limba',
        text: `Aplicația vorbește limba telefonului tău sau engleza, dacă nu cunoaște acea limbă.`,
      },
    },
    devices: {
      title: 'Dispozitive',
      subtitle: 'Dispozitive care funcționează cu aplicația',
      description1: {
        title: 'Dispozitive acceptate',
        text: `Aplicația funcționează cu dispozitive Orvanta pentru Linvo Mesh și cu anumite dispozitive ale altor producători.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Rețea mesh',
      subtitle: 'Cum comunică dispozitivele tale',
      description1: {
        title: 'Ce este o rețea mesh?',
        text: `Într-o rețea mesh, dispozitivele își dau mesaje mai departe unul altuia. Telefonul trebuie să ajungă doar la unul dintre ele.`,
      },
    },
    provisioning: {
      title: 'Adăugarea dispozitivelor',
      subtitle: 'Cum intră un dispozitiv în rețeaua ta',
      description1: {
        title: 'Ce se întâmplă când adaugi un dispozitiv?',
        text: `Când adaugi un dispozitiv, el primește cheile rețelei tale. De atunci ascultă doar de rețeaua ta.`,
      },
    },
  },
};
