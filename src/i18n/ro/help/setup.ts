export default {
  device_placement: {
    title: 'Locul potrivit pentru dispozitiv',
    description1: {
      text: `# Locul potrivit pentru dispozitiv
Dispozitivele tale comunică prin radio. Cât de bine, depinde de locul în care le pui.

- Ține fiecare dispozitiv aproape de următorul alimentat permanent: în aceeași cameră sau în cea de alături.
- Ferește-le de metal, oglinzi și beton gros. Nu instala un dispozitiv într-un dulap de metal închis.
- Ține dispozitivele departe de routere WiFi și de cuptoare cu microunde.
- O cameră este departe de toate celelalte? Pune la jumătatea drumului un dispozitiv alimentat permanent. El dă mesajele mai departe.

_Sfat_: Înainte să fixezi definitiv un dispozitiv, adaugă-l în rețea și încearcă-l în locul lui final.

# Dacă un dispozitiv răspunde greu
Mută-l puțin sau adaugă un dispozitiv alimentat permanent între el și următorul. Citește mai multe pe pagina **Rază de acțiune**.`,
    },
  },
  setup_order: {
    title: 'Ordinea configurării',
    description1: {
      text: `# Ordinea configurării
Cel mai repede merge în ordinea aceasta:

1: Creează o rețea și alege-i camerele.
2: Adaugă toate dispozitivele alimentate permanent, cum ar fi lumini și controlere. Ele fac rețeaua mai mare și mai fiabilă.
3: Deschide controlerele și alege ce dispozitive sunt conectate.
4: Creează grupuri pentru luminile care merg împreună.
5: Adaugă întrerupătoare, telecomenzi și senzori și alege ce controlează.
6: Creează scene pentru atmosfera ta preferată.
7: Deschide **Panou** și rezolvă ce mai ai de făcut.
8: Atinge **Finalizează instalarea** ca să partajezi rețeaua sau să o folosești chiar tu.`,
    },
  },
  setup_mode: {
    title: 'Mod configurare',
    description1: {
      text: `# Mod configurare
Aplicația are două moduri. Le schimbi în partea de sus a setărilor.

**Mod configurare** este pentru construirea rețelei: adaugi dispozitive, le pui în camere și grupuri și alegi ce controlează întrerupătoarele. Panoul arată ce mai este de făcut.

**Mod control** este pentru fiecare zi: favoritele și camerele sunt pe pagina principală, iar programele aprind și sting singure luminile.

Poți schimba oricând modul. Dispozitivele și setările rămân la fel.`,
    },
  },
  network_create: {
    title: 'Crearea și importul unei rețele mesh',
    description1: {
      text: `# Creează o rețea
1: Deschide setările și atinge **Părăsește**. Îți vezi acum toate rețelele.
2: Atinge **Adaugă rețea** sau semnul plus, apoi **Creează rețea**.
3: Dă-i rețelei un nume.
4: Alege camerele de care ai nevoie. Poți adăuga altele mai târziu.
5: Atinge **Creează rețea** sau **Creează**.

# Importă o rețea
1: Deschide setările și atinge **Părăsește**. Îți vezi acum toate rețelele.
2: Atinge **Adaugă rețea** sau semnul plus.
3: Ai un fișier? Atinge **Importă rețea** și alege fișierul .linvo. Ai un cod QR? Atinge **Scanează codul QR**.

Poți și să atingi un fișier .linvo din mesaje și să îl deschizi cu această aplicație.`,
    },
  },
  room: {
    title: 'Crearea unei camere',
    description1: {
      text: `# Crearea unei camere
Camerele îți țin dispozitivele în ordine și poți controla toate luminile unei camere deodată.

1: Deschide setările și treci în modul configurare.
2: Atinge **Setări rețea**, apoi **Camere**.
3: Atinge **Adaugă cameră** sau semnul plus.
4: Introdu un nume și alege un simbol.
5: Atinge **Creează cameră** sau **Gata**.

Poți crea o cameră și când adaugi un dispozitiv.

# Schimbă sau șterge o cameră
Deschide camera și folosește meniul de sus ca să o redenumești, să îi muți dispozitivele sau să o ștergi. Fiecare rețea păstrează cel puțin o cameră.`,
    },
  },
  led_status: {
    title: 'LED-ul de stare',
    description1: {
      text: `# LED-ul de stare
Multe dispozitive au un LED mic, care arată ce fac.

- **LED-ul clipește regulat:** dispozitivul așteaptă să fie adăugat într-o rețea.
- **LED-ul nu clipește:** dispozitivul face poate deja parte dintr-o rețea sau nu este alimentat.

Celelalte semnale diferă de la un dispozitiv la altul. Le găsești în manualul dispozitivului.

# Care dispozitiv este?
Vezi mai multe dispozitive în listă când adaugi unul? Atinge pictograma de la începutul unui rând. Dispozitivul îți arată atunci care este, de exemplu clipind. Atinge din nou pictograma ca să îl oprești.`,
    },
  },
  device_add: {
    title: 'Adăugarea unui dispozitiv',
    description1: {
      text: `# Adăugarea unui dispozitiv
1: Pornește alimentarea dispozitivului și rămâi aproape de el.
2: Treci în modul configurare, deschide fila **Dispozitive** și atinge **Adaugă dispozitiv** sau semnul plus.
3: Așteaptă să apară dispozitivul în listă, apoi atinge-l.
4: Dă-i un nume și alege-i camera.
5: Atinge **Adaugă în rețea** sau **Adaugă** și așteaptă până termină aplicația. Ține-o deschisă.

La dispozitivele cu baterie: când aplicația îți cere să trezești dispozitivul, ține apăsat orice buton.

# Dispozitivul nu este în listă?
- Verifică dacă este alimentat și dacă Bluetooth este pornit.
- Apropie-te și atinge **Caută din nou**.
- Dispozitivul a mai fost folosit? Poate aparține încă altei rețele. Resetează-l întâi, cum scrie pe pagina **Resetarea unui dispozitiv**.

# Adăugarea nu a reușit?
Atinge **Încearcă din nou**. Dacă nu ajută, resetează dispozitivul și ia-o de la capăt.`,
    },
  },
  device_configure: {
    title: 'Configurarea unui dispozitiv',
    description1: {
      text: `# Configurarea unui dispozitiv
Cele mai multe lumini funcționează imediat după ce le adaugi. Unele dispozitive trebuie să știe mai mult. Treci în modul configurare și deschide fila **Dispozitive**.

- **Controlere:** deschide controlerul și atinge **Adaugă dispozitive**. Alege ce este conectat la fiecare port.
- **Întrerupătoare de perete:** deschide întrerupătorul și atinge **Configurare rapidă**. Alege ce controlează.
- **Telecomenzi și senzori:** deschide dispozitivul și atinge **Conectează**. Alege ce controlează.
- **Gateway:** urmează pașii de pe pagina **Gateway și Amazon Alexa**.

Lista din fila **Panou** îți arată ce senzori nu sunt încă conectați.

# Schimbări ulterioare
Deschide dispozitivul și folosește meniul de sus. Acolo poți să redenumești dispozitivul, să îl muți în altă cameră, să îi deschizi setările sau, la controlere, să atingi **Reconfigurează**.`,
    },
  },
  device_reset: {
    title: 'Resetarea unui dispozitiv',
    description1: {
      text: `# Resetarea unui dispozitiv
Un dispozitiv poate aparține unei singure rețele. Resetează-l înainte să îl adaugi în alta.

# Dispozitivul este în rețeaua ta
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide dispozitivul și meniul de sus.
3: Atinge **Șterge** și confirmă.

Aplicația scoate dispozitivul și îl resetează. Fără conexiune la rețea, poți doar să uiți dispozitivul. Atunci trebuie să îl resetezi chiar tu.

# Dispozitivul este în altă rețea
1: Deschide setările și treci în modul configurare.
2: Atinge **Setări pentru experți**, apoi **Resetează dispozitive din aplicație**.
3: Oprește și repornește alimentarea dispozitivului.
4: Așteaptă să stea în listă cel puțin trei secunde, apoi atinge-l.

La dispozitivele cu baterie: ține apăsat orice buton până se resetează dispozitivul.

# Resetare manuală
Multe dispozitive au un buton de resetare. Manualul dispozitivului îți arată unde este și cât să îl apeși.`,
    },
  },
  device_ota: {
    title: 'Actualizarea firmware-ului',
    description1: {
      text: `# Actualizarea firmware-ului
Actualizările aduc funcții noi și fac dispozitivele mai fiabile. Ele vin odată cu aplicația, așa că nu trebuie să descarci nimic.

1: Treci în modul configurare, deschide **Panou** și atinge **Actualizează firmware-ul**.
2: Alege o cameră, mergi acolo și atinge **Sunt aici**.
3: Atinge un dispozitiv ca să îl actualizezi. Rămâi aproape de el și ține aplicația deschisă.

Ca să actualizezi un singur dispozitiv, deschide-l pe el și meniul lui. Atinge **Setări**, **Versiune firmware**, apoi **Actualizează**.

La dispozitivele cu baterie: ține apăsat unul dintre butoane până se termină actualizarea.

# Actualizarea nu a reușit?
Încearcă întâi din nou. Dacă dispozitivul nu mai răspunde, pune-l în modul de actualizare:

1: Deschide setările în modul configurare și atinge **Setări pentru experți**, apoi **Mod de actualizare din aplicație**.
2: Oprește și repornește alimentarea dispozitivului.
3: Așteaptă să stea în listă cel puțin trei secunde, apoi atinge-l.
4: Se deschide lista **Dispozitive în modul de actualizare**. Atinge acolo dispozitivul ca să îl actualizezi.`,
    },
  },
  migration: {
    title: 'Migrarea de la aplicația 1.x la 2.x',
    description1: {
      text: `# Migrarea de la aplicația 1.x la 2.x
Rețelele din prima aplicație au nevoie de actualizarea tuturor dispozitivelor. Aplicația face asta cameră cu cameră.

1: Partajează rețeaua din aplicația veche și import-o în aceasta.
2: Treci în modul configurare, deschide **Panou** și atinge **Actualizează firmware-ul**.
3: Alege o cameră, mergi acolo și atinge **Sunt aici**.
4: Atinge **Actualizează tot** sau câte un dispozitiv pe rând. Aplicația îți spune când trebuie trezit un întrerupător.

Pentru fiecare dispozitiv, aplicația îi citește setările, îl resetează, îi actualizează firmware-ul și îi restabilește setările pe cât posibil. Durează până la două minute pentru un dispozitiv.

**Important:** după ce ai început, nu mai folosi aplicația veche pentru această rețea. Închide-o pe toate telefoanele.

# Dacă ceva nu merge
- Rămâi aproape de dispozitiv și încearcă din nou.
- Dacă la un dispozitiv tot nu reușește, resetează-l, adaugă-l din nou și alege-i iar setările.

# Nu ești încă pregătit?
Îți poți controla și așa dispozitivele cu această aplicație. Ca să schimbi ceva în rețea, finalizează întâi migrarea.`,
    },
  },
  compatibility: {
    title: 'Compatibilitate',
    description1: {
      text: `# Compatibilitate
Aplicația funcționează cu dispozitive Orvanta pentru Linvo Mesh și cu anumite dispozitive ale altor producători:

- **Jung:** întrerupătoare de perete, prize și senzori de mișcare JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, lumini LSC și R One
- **Steinel:** lumini și senzori cu Bluetooth Mesh
- **Ledvance:** priză cu Bluetooth Mesh
- **Kesseboehmer:** feronerie rabatabilă Plindo
- **EnOcean:** întrerupătoare Bluetooth cu una sau două clapete

Pagina **Sisteme de operare acceptate** îți spune ce telefoane poți folosi.`,
    },
  },
};
