export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Informații generale
Controlerele Zentrio aduc luminile din mobilă în rețea. Conectezi lumini și alte dispozitive la porturile controlerului și le controlezi pe fiecare din aplicație.

1: Adaugă controlerul ca pe orice alt dispozitiv.
2: Deschide-l și atinge **Adaugă dispozitive**.
3: Alege pentru fiecare port ce este conectat, apoi atinge **Înainte**.

Unele controlere își cunosc deja luminile și funcționează imediat.

# Controler cu 6 porturi
![Controler cu 6 porturi](local://img1)
1: Intrare alimentare
2: Ieșire alimentare
3: Porturi pentru lumini și alte dispozitive
4: Port senzor

# Controler cu 4 porturi
![Controler cu 4 porturi](local://img2)
1: Intrare alimentare
2: Ieșire alimentare
3: Porturi pentru lumini și alte dispozitive

# Controler cu 2 porturi
![Controler cu 2 porturi](local://img3)
1: Intrare alimentare
2: Ieșire alimentare
3: Porturi pentru lumini și alte dispozitive

# Funcțiile controlerului
![Butonul de resetare și LED-ul de stare](local://img4)
1: Buton de resetare
2: LED de stare

- Controlerul dă mesajele mai departe altor dispozitive.
- Un senzor din portul de senzor poate controla orice grup.
- Poți adăuga un întrerupător EnOcean.
- Ai conectat altceva? Treci în modul configurare și deschide fila **Dispozitive**. Deschide controlerul și meniul lui, apoi atinge **Reconfigurează**.

Unde să pui controlerul scrie pe pagina **Locul potrivit pentru dispozitiv**.`,
    },
  },
  wallswitch: {
    title: 'Întrerupător de perete',
    description1: {
      text: `# Întrerupător de perete
Întrerupătorul de perete merge cu baterie, așa că îl poți pune unde vrei. Fiecare buton poate controla o cameră, un grup sau o scenă.

# Conectează toate butoanele deodată
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide întrerupătorul și atinge **Configurare rapidă**.
3: Alege un grup, o cameră sau câteva dispozitive.
4: Când aplicația îți cere să trezești întrerupătorul, ține apăsat orice buton al lui.

# Conectează fiecare buton separat
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide întrerupătorul și atinge **Personalizează**.
3: Atinge un buton din imagine, apoi **Conectează**, și alege ce controlează.
4: Alege ce se întâmplă când apeși butonul, când îl ții apăsat sau când îl apeși de două ori.
5: Atinge **Salvează** și trezește întrerupătorul.

# Conectează un buton la altceva
Atinge pictograma de schimb din secțiunea **Controlează**.

_Sfat_: Întrerupătorul reacționează greu? Deschide meniul lui și atinge **Verifică bateria**.`,
    },
  },
  wallswitch_us: {
    title: 'Întrerupător de perete US',
    description1: {
      text: `# Întrerupător de perete US
Acesta este întrerupătorul de perete pentru SUA. Merge cu baterie. Fiecare buton poate controla o cameră, un grup sau o scenă.

1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide întrerupătorul și atinge **Configurare rapidă**.
3: Alege un grup, o cameră sau câteva dispozitive.
4: Când aplicația îți cere să trezești întrerupătorul, ține apăsat orice buton al lui.

Ca să conectezi fiecare buton separat, atinge **Personalizează** în loc de **Configurare rapidă**.`,
    },
  },
  remote: {
    title: 'Telecomandă',
    description1: {
      text: `# Telecomandă
Telecomanda are șase canale. Fiecare canal controlează propriul grup sau propria cameră.

![Comenzile telecomenzii](local://img1)

1: **Butonul din mijloc:** o apăsare scurtă aprinde grupul, una lungă îl stinge.
2: **Rotița de control:** face luminile mai puternice sau mai slabe și schimbă tonul de alb și culoarea.
3: **Butoanele A, B și C:** îți activează scenele și presetările.

# Conectează un canal
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide telecomanda și alege un canal de la 1 la 6.
3: Atinge **Conectează** și alege un grup, o cameră sau câteva dispozitive.
4: Când aplicația îți cere să trezești telecomanda, ține apăsat orice buton al ei.

# Alege scene pentru butoane
![Canalele și butoanele de scenă ale telecomenzii](local://img2)
1: Canalele 1 - 6
2: Butoanele de scenă A, B și C

Deschide canalul și atinge **Butonul A**, **Butonul B** sau **Butonul C**. Apoi alege o scenă sau o presetare și atinge **Salvează** sau **Gata**. Fiecare canal are scenele lui.

# Resetează telecomanda
![Butonul de resetare al telecomenzii](local://img3)

Cel mai bine este să ștergi telecomanda din aplicație cât timp ești conectat la rețea. Dacă nu se poate, folosește butonul de resetare, cum scrie în manual.`,
    },
  },
  remote_eco: {
    title: 'Telecomandă Eco',
    description1: {
      text: `# Telecomandă Eco
Telecomanda Eco controlează un singur grup sau o singură cameră.

![Telecomanda Eco](local://img1)

- **Rotița de control:** face luminile mai puternice sau mai slabe și schimbă tonul de alb și culoarea.
- **Butoanele 1 - 4:** îți activează scenele și presetările.

# Conectează telecomanda
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide telecomanda și atinge **Conectează**.
3: Alege un grup, o cameră sau câteva dispozitive.
4: Când aplicația îți cere să trezești telecomanda, ține apăsat orice buton al ei.

# Alege scene pentru butoane
Deschide telecomanda și atinge unul dintre butoane. Apoi alege o scenă sau o presetare și atinge **Salvează** sau **Gata**.`,
    },
  },
  furniture_switch: {
    title: 'Întrerupător de mobilă',
    description1: {
      text: `# Întrerupător de mobilă
Este un întrerupător mic pentru mobila ta. Merge cu baterie și controlează un singur grup sau o singură cameră.

1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide întrerupătorul și atinge **Conectează**.
3: Alege un grup, o cameră sau câteva dispozitive.
4: Când aplicația îți cere să trezești întrerupătorul, ține apăsat orice buton al lui.

Acum poți să aprinzi, să stingi și să reglezi luminile și să le schimbi tonul de alb și culoarea.

Ca să conectezi întrerupătorul la altceva, atinge pictograma de schimb din secțiunea **Controlează**.`,
    },
  },
  two_channel_interface: {
    title: 'Interfață cu 2 canale (80-230V)',
    description1: {
      text: `# Interfață cu 2 canale (80-230V)
Interfața aduce în rețea întrerupătoare de perete obișnuite. Are două intrări pentru întrerupătoare și o ieșire pentru o lampă. În aplicație se numește **Întrer. 2 canale**.

**Atenție:** acest dispozitiv se conectează la rețeaua electrică. Lasă un electrician calificat să îl instaleze.

1: Adaugă interfața ca pe orice alt dispozitiv. O găsești apoi de două ori în lista de dispozitive: elementul cu becul este lampa de la ieșire, cel cu întrerupătorul reprezintă cele două intrări.
2: Deschide elementul cu întrerupătorul.
3: Atinge **Configurare rapidă** și alege grupul sau camera pe care să le controleze întrerupătoarele.

Ca să dai fiecărei intrări un rol al ei, atinge **Personalizează**.`,
    },
  },
  four_channel_interface: {
    title: 'Interfață cu 4 canale (baterie)',
    description1: {
      text: `# Interfață cu 4 canale (baterie)
Interfața aduce în rețea până la patru butoane obișnuite. Merge cu baterie. În aplicație se numește **Întrer. 4 canale**.

1: Conectează butoanele cum se arată în manualul interfeței.
2: Adaugă interfața ca pe orice alt dispozitiv. Ține apăsat unul dintre butoane, ca să nu adoarmă.
3: Deschide-o și atinge **Configurare rapidă** ca să conectezi toate butoanele la un grup sau la o cameră, sau **Personalizează** ca să conectezi fiecare buton separat.`,
    },
  },
  motion_sensor: {
    title: 'Senzor de mișcare',
    description1: {
      text: `# Senzor de mișcare
Senzorul de mobilă aprinde luminile când detectează mișcare și le stinge când nu mai este nimeni. Există cu baterie și cu alimentare de la rețeaua electrică.

1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide senzorul și atinge **Conectează**.
3: Alege un grup, o cameră sau câteva dispozitive.
4: La senzorul cu baterie: când aplicația îți cere să îl trezești, mișcă mâna prin fața lui.

# Stabilește cum reacționează
Treci în modul configurare și deschide fila **Dispozitive**. Deschide senzorul și atinge **Setări**:

- **Prag de luminozitate:** senzorul reacționează doar când este destul de întuneric.
- **Întârziere la oprire:** cât rămân aprinse luminile după ultima mișcare.
- **Timp de stingere:** cât de încet se sting luminile.
- **Întârziere la pornire:** cât așteaptă senzorul înainte să aprindă luminile.

Vrei o lumină mai blândă noaptea? Atinge **Când detectează mișcare**, alege o presetare și atinge **Conectează**.`,
    },
  },
  zentrio_sensors: {
    title: 'Senzori Zentrio',
    description1: {
      text: `# Senzori Zentrio
Unele controlere au un port de senzor pentru un întrerupător, un variator sau un senzor de mișcare din mobilă.

1: Conectează senzorul la portul de senzor al controlerului.
2: Treci în modul configurare și deschide fila **Dispozitive**.
3: Deschide controlerul și meniul lui, apoi atinge **Reconfigurează**.
4: Pornește **Port senzor** și atinge **Înainte**.
5: Deschide senzorul, care este acum în lista ta de dispozitive, și atinge **Conectează**.
6: Alege ce controlează senzorul. Poate fi orice grup sau cameră, nu doar luminile acestui controler.`,
    },
  },
  modul_q: {
    title: 'Modul Q - plafonieră',
    description1: {
      text: `# Modul Q - plafonieră
Modul Q este o plafonieră Rozize cu alb reglabil: alegi între lumină caldă și rece.

- **Luminozitate:** deschide pagina luminii și trage de inel.
- **Ton de alb:** deschide pagina luminii și atinge **Temperatura culorii**.
- **După o pană de curent:** deschide meniul luminii, atinge **Setări** și alege cum se aprinde.

**Atenție:** această plafonieră se conectează la rețeaua electrică. Lasă un electrician calificat să o instaleze.`,
    },
  },
  cubic: {
    title: 'Cubic - plafonieră',
    description1: {
      text: `# Cubic - plafonieră
Cubic este o plafonieră Rozize cu alb reglabil: alegi între lumină caldă și rece.

- **Luminozitate:** deschide pagina luminii și trage de inel.
- **Ton de alb:** deschide pagina luminii și atinge **Temperatura culorii**.
- **După o pană de curent:** deschide meniul luminii, atinge **Setări** și alege cum se aprinde.

**Atenție:** această plafonieră se conectează la rețeaua electrică. Lasă un electrician calificat să o instaleze.`,
    },
  },
  q_four: {
    title: 'Q Four - plafonieră',
    description1: {
      text: `# Q Four - plafonieră
Q Four este o plafonieră Rozize cu alb reglabil: alegi între lumină caldă și rece.

- **Luminozitate:** deschide pagina luminii și trage de inel.
- **Ton de alb:** deschide pagina luminii și atinge **Temperatura culorii**.
- **După o pană de curent:** deschide meniul luminii, atinge **Setări** și alege cum se aprinde.

**Atenție:** această plafonieră se conectează la rețeaua electrică. Lasă un electrician calificat să o instaleze.`,
    },
  },
  zen: {
    title: 'ZEN - lampă de podea',
    description1: {
      text: `# ZEN - lampă de podea
ZEN este o lampă Rozize care stă pe podea. Are alb reglabil: alegi între lumină caldă și rece.

- **Luminozitate:** deschide pagina luminii și trage de inel.
- **Ton de alb:** deschide pagina luminii și atinge **Temperatura culorii**.
- **După o pană de curent:** deschide meniul luminii, atinge **Setări** și alege cum se aprinde.

_Sfat_: Stinge lampa din aplicație sau cu un întrerupător din rețea și las-o în priză. Fără curent, nu poate da mesaje mai departe altor dispozitive.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge de la Rozize are două lumini, una în jos și una în sus, și câte un senzor pentru fiecare. În aplicație le găsești când deschizi lampa:

- **Lumină în jos** și **Lumină în sus:** reglează luminozitatea și tonul de alb al fiecărei lumini.
- **Senzor jos** și **Senzor sus:** la început, senzorii controlează luminile lămpii.

# Lasă un senzor să controleze altceva
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide senzorul.
3: Atinge pictograma de schimb din secțiunea **Controlează**.
4: Alege un grup, o cameră sau câteva dispozitive.

Dacă nu ai nevoie de senzori, atinge **Oprește senzorii** pe pagina lămpii.`,
    },
  },
  gateway: {
    title: 'Gateway și Amazon Alexa',
    description1: {
      text: `# Gateway și Amazon Alexa
Linvo Mesh Gateway îți conectează rețeaua la internet. Apoi îți poți controla dispozitivele vocal cu Amazon Alexa.

# Configurează gateway-ul
1: Adaugă gateway-ul ca pe orice alt dispozitiv.
2: Conectează-l la router cu un cablu de rețea.
3: Treci în modul control. Pe pagina principală, la **Configurează gateway-ul**, atinge **Începe configurarea** și urmează pașii. Ai nevoie de un cont Linvo Cloud, pe care îl poți crea pe parcurs.

# Folosește WiFi în loc de cablu
Deschide setările în modul configurare și atinge **Setări pentru experți**. Pornește **Activează setările pentru experți**, apoi **Permite conectarea prin WiFi**. Configurarea gateway-ului are acum butonul **Folosește WiFi**.

# Leagă Alexa
1: Instalează aplicația Alexa și intră în contul Amazon.
2: Treci în modul control. Deschide setările și atinge **Gateway**.
3: Atinge **Leagă Alexa Skill**.
4: Permite-i Alexei să îți controleze dispozitivele.
5: Lasă Alexa să caute dispozitive noi.

Acum îi poți cere Alexei, de exemplu, să aprindă lumina în bucătărie.`,
    },
  },
  ledvance_socket: {
    title: 'Priză Ledvance',
    description1: {
      text: `# Priză Ledvance
Cu această priză poți porni și opri din aplicație orice lampă sau aparat.

1: Conectează priza la o priză din perete și adaug-o ca pe orice alt dispozitiv.
2: Deschide pagina prizei și atinge butonul ca să o pornești sau să o oprești.

Poți pune priza în camere și grupuri împreună cu dispozitivele Orvanta, dar nu în scene.`,
    },
  },
  jung_wallswitch: {
    title: 'Întrerupător de perete JUNG HOME',
    description1: {
      text: `# Întrerupător de perete JUNG HOME
_Notă_: Produsele JUNG HOME nu sunt fabricate de ORVANTA. ORVANTA nu are nicio influență asupra hardware-ului și firmware-ului lor. Firmware-ul lor se actualizează doar în aplicația Jung.

**Atenție:** acest produs se conectează la rețeaua electrică. Lasă un electrician calificat să îl instaleze.

## Configurează întrerupătorul
1: Adaugă întrerupătorul ca pe orice alt dispozitiv. Dacă nu este în listă, scoate-l întâi din aplicația Jung și resetează-l.
2: Deschide întrerupătorul. Dacă imaginea nu se potrivește, atinge **Schimbă dispunerea** și alege butoanele sau clapetele tale.
3: Atinge **Configurare rapidă** ca să conectezi toate butoanele deodată sau **Personalizează** ca să conectezi fiecare buton separat.

## Bine de știut
Întrerupătorul cunoaște două gesturi: apăsare și apăsare lungă.`,
    },
  },
  jung_socket: {
    title: 'Priză JUNG HOME SCHUKO',
    description1: {
      text: `# Priză JUNG HOME SCHUKO
_Notă_: Produsele JUNG HOME nu sunt fabricate de ORVANTA. ORVANTA nu are nicio influență asupra hardware-ului și firmware-ului lor. Firmware-ul lor se actualizează doar în aplicația Jung.

**Atenție:** acest produs se conectează la rețeaua electrică. Lasă un electrician calificat să îl instaleze.

## Configurează priza
1: Adaugă priza ca pe orice alt dispozitiv. Dacă nu este în listă, scoate-o întâi din aplicația Jung și resetează-o.
2: Deschide pagina prizei. Dacă aplicația spune că nu este încă configurată, atinge **Configurează**.
3: Atinge butonul ca să pornești sau să oprești priza.

## Bine de știut
Poți pune priza în camere și grupuri, dar nu în scene. Programele ei trebuie să se repete cel puțin o zi pe săptămână.`,
    },
  },
  steinel_devices: {
    title: 'Dispozitive Steinel',
    description1: {
      text: `# Dispozitive Steinel
Poți folosi lumini și senzori de mișcare Steinel cu Bluetooth Mesh împreună cu celelalte dispozitive. Adaugă-le ca pe orice alt dispozitiv.

- **Lumini:** deschide pagina luminii ca să o aprinzi, să o stingi sau să îi reglezi luminozitatea.
- **Lumini cu senzor:** lumina și senzorul ei apar ca dispozitive separate în listă.
- **Senzori:** deschide senzorul, atinge **Conectează** și alege ce controlează.

**Atenție:** aceste dispozitive se conectează la rețeaua electrică. Lasă un electrician calificat să le instaleze.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Întrerupător EnOcean
Un întrerupător EnOcean nu are nevoie de baterie. Un dispozitiv din apropiere alimentat permanent îi primește semnalul și îl dă mai departe.`,
    },
  },
};
