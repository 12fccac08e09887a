/**
 * Keeps the Romanian release notes of the 2.x app, one string per release from 2.1.6 down to
 * 2.0.0, newest first. The order is numeric: v2_0_10 stands above v2_0_9, which text sorting would
 * reverse. Each string opens with a heading holding the bare version, followed by dashed bullets.
 * In the small releases a bullet starts with a label for a feature or a correction, but the
 * label's wording differs between entries, so it is prose and not a value to match on. The 2.1.0
 * and 2.0.0 lists have no labels, and 2.1.0 adds a second heading for firmware versions.
 */
export default {
  v2_1_6: `## 2.1.6
- Corecție: Telecomanda își păstrează butoanele de scenă când conectezi un canal la alt grup
- Corecție: Dispozitivele cu baterie slabă apar din nou pe pagina principală`,
  v2_1_5: `## 2.1.5
- Funcție: Verifică bateria unui dispozitiv din meniul lui
- Rezolvare: Programele cu tranziție proprie arată timpul corect`,
  v2_1_4: `## 2.1.4
- Funcție: Încarcă propriile certificate pentru conexiunea MQTT a gateway-ului
- Corecție: Gateway-ul se reconectează după schimbarea parolei WiFi
- Corecție: Textele din setările dispozitivelor nu mai sunt tăiate`,
  v2_1_3: `## 2.1.3
- Funcție: Alege dispunerea întrerupătorului tău de perete JUNG HOME
- Reparare: Mutarea mai multor dispozitive în altă cameră este mai fiabilă`,
  v2_1_2: `## 2.1.2
- Corecție: Dacă scanezi un cod QR de două ori, rețeaua nu se mai descarcă de două ori
- Corecție: Culorile presetărilor arată la fel pe toate dispozitivele`,
  v2_1_1: `## 2.1.1
- Funcție: Vezi pentru câte grupuri, scene și programe are loc un dispozitiv
- Corecție: Adăugarea unui dispozitiv nu se mai oprește când telefonul blochează ecranul
- Corecție: Grupurile unei rețele importate apar imediat`,
  v2_1_0: `## 2.1.0
- Panou nou, cu o listă a ce mai ai de făcut la instalare
- Rezumatul tuturor dispozitivelor și camerelor unei rețele
- Configurare rapidă pentru întrerupătoarele de perete
- Acțiuni separate pentru apăsare, apăsare lungă și apăsare dublă a unui buton
- Suport pentru telecomanda Eco cu patru butoane de scenă
- Suport pentru întrerupătorul de mobilă
- Suport pentru senzori de mobilă cu baterie sau alimentare de la rețeaua electrică
- Suport pentru întrerupătoare de perete, prize și senzori de mișcare JUNG HOME
- Suport pentru feroneria rabatabilă Plindo
- Suport pentru driverele LED Quorell Mono și Quorell TW
- Alternarea culorilor la trei viteze
- Editarea presetărilor rețelei
- Alegerea tuturor favoritelor pe o singură pagină
- Programe cu început și sfârșit
- Programe care aprind și sting lin luminile
- Mutarea dispozitivelor în altă cameră
- Actualizarea pe rând a tuturor dispozitivelor dintr-o cameră
- Blocarea aplicației cu un PIN
- Conexiune MQTT pentru gateway
- Pagini de ajutor noi

## Firmware 
- Versiunea 5.1.15 pentru dispozitivele Orvanta
- Versiunea 1.6.2 pentru dispozitivele cu ESP32`,
  v2_0_15: `## 2.0.15
- Fix: Întrerupătoarele de perete se trezesc mai repede când salvezi setări noi
- Fix: Scenele șterse dispar din favorite`,
  v2_0_14: `## 2.0.14
- Caracteristică: Salvează-ți culorile și temperaturile de culoare preferate
- Rezolvare: Cercul culorilor urmează mai exact degetul`,
  v2_0_13: `## 2.0.13
- Funcție: Configurează senzorii lămpii Lighting Pad Lounge
- Reparare: Dispozitivele redenumite apar peste tot cu numele nou`,
  v2_0_12: `## 2.0.12
- Funcție: Arhivează rețelele de care nu ai nevoie acum
- Reparare: Aplicația se conectează mai repede după pornirea Bluetooth`,
  v2_0_11: `## 2.0.11
- Funcție: Vezi temperatura culorii luminilor în lista de dispozitive
- Reparație: Programele din jurul miezului nopții rulează în zilele corecte`,
  v2_0_10: `## 2.0.10
- Funcționalitate: Pornește din aplicație portul de senzor al controlerului Zentrio
- Corecție: Reconfigurarea unui controler Zentrio păstrează numele dispozitivelor lui`,
  v2_0_9: `## 2.0.9
- Funcție: Alege ce fac luminile după o pană de curent
- Corecție: Aplicația întreabă înainte să înlocuiască o rețea importată din nou`,
  v2_0_8: `## 2.0.8
- Funcţionalitate: Conectează gateway-ul prin WiFi
- Corectare: Bara de progres a unei actualizări nu mai sare înapoi`,
  v2_0_7: `## 2.0.7
- Funcţionalitate: Adaugă întrerupătoare EnOcean cu codul lor QR
- Corectare: Grupurile cu multe dispozitive se aprind și se sting deodată`,
  v2_0_6: `## 2.0.6
- Funcţionalitate: Logo nou Orvanta lighting pe pagina de start
- Corectare: Partajarea unei rețele funcționează pe toate telefoanele Android`,
  v2_0_5: `## 2.0.5
- Funcţionalitate: Suport pentru plafonierele Rozize cu alb reglabil
- Corectare: Scenele se salvează și în dispozitivele care înainte erau indisponibile`,
  v2_0_4: `## 2.0.4
- Funcţionalitate: Logo nou Orvanta lighting ca pictogramă a aplicației
- Corectare: Camerele arată numărul corect de dispozitive`,
  v2_0_3: `## 2.0.3
- Funcţionalitate: Suport pentru becuri Tirsa
- Corectare: Rotița de control reglează mai lin luminozitatea`,
  v2_0_2: `## 2.0.2
- Funcţionalitate: Alege o temă luminoasă sau întunecată
- Corectare: Tastatura nu mai acoperă numele unui dispozitiv`,
  v2_0_1: `## 2.0.1
- Funcționalitate: Identifică un dispozitiv înainte să îl adaugi
- Corectare: Rețelele din prima aplicație își păstrează simbolurile camerelor`,
  v2_0_0: `## 2.0.0
- O aplicație complet nouă, cu un aspect nou
- Mod configurare pentru instalatori și mod control pentru fiecare zi
- Scene cu dispozitive din toate camerele
- Programe care pornesc și opresc singure dispozitivele
- Control vocal cu Amazon Alexa și Linvo Mesh Gateway`,
};
