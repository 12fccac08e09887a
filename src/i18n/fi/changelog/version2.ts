/**
 * Stores the Finnish release notes of the 2.x versions as Markdown, newest first. Each key matches
 * its heading once underscores become dots, so v2_0_15 is headed 2.0.15. Compare the parts as
 * numbers when ordering: as text, v2_0_9 would rank above v2_0_15. Ordinary entries mark their
 * bullets as Ominaisuus for a feature or Korjaus for a fix, while 2.1.0 and 2.0.0 list their
 * changes without these labels. The firmware section of 2.1.0 names two versions because they
 * apply to different device hardware and are numbered independently of the app.
 */
export default {
  v2_1_6: `## 2.1.6
- Korjaus: Kaukosäätimen tilannepainikkeet säilyvät, kun yhdistät kanavan toiseen ryhmään
- Korjaus: Laitteet, joiden paristo on vähissä, näkyvät taas Koti-sivulla`,
  v2_1_5: `## 2.1.5
- Ominaisuus: Tarkista laitteen paristo sen valikosta
- Korjaus: Ajastukset, joissa on oma häivytys, näyttävät oikean ajan`,
  v2_1_4: `## 2.1.4
- Ominaisuus: Lähetä omat varmenteesi yhdyskäytävän mqtt-yhteyttä varten
- Korjaus: Yhdyskäytävä yhdistää uudelleen, kun WiFi-salasana on vaihtunut
- Korjaus: Laiteasetusten tekstit eivät enää katkea`,
  v2_1_3: `## 2.1.3
- Ominaisuus: Valitse JUNG HOME -seinäkytkimesi asettelu
- Korjaus: Useiden laitteiden siirto toiseen huoneeseen on luotettavampaa`,
  v2_1_2: `## 2.1.2
- Korjaus: QR-koodin skannaaminen kahdesti ei enää lataa verkkoa kahdesti
- Korjaus: Esiasetusten värit näyttävät samalta kaikissa laitteissa`,
  v2_1_1: `## 2.1.1
- Ominaisuus: Katso, montako ryhmää, tilannetta ja ajastusta laitteeseen mahtuu
- Korjaus: Laitteen lisääminen ei enää keskeydy, kun puhelin lukitsee näytön
- Korjaus: Tuodun verkon ryhmät näkyvät heti`,
  v2_1_0: `## 2.1.0
- Uusi yleisnäkymä ja siinä asennuksen tarkistuslista
- Yhteenveto verkon kaikista laitteista ja huoneista
- Seinäkytkinten pikamääritys
- Erilliset toiminnot, kun painat painiketta, pidät sitä painettuna tai painat kahdesti
- Tuki Eco-kaukosäätimelle ja sen neljälle tilannepainikkeelle
- Tuki kalustekytkimelle
- Tuki kalusteantureille, jotka toimivat paristolla tai verkkovirralla
- Tuki JUNG HOMEn seinäkytkimille, pistorasioille ja liikeantureille
- Tuki Plindo-luukkuhelalle
- Tuki LED-ohjaimille Quorell Mono ja Quorell TW
- Värikierrot kolmella nopeudella
- Muuta verkkosi esiasetuksia
- Valitse kaikki suosikkisi yhdellä sivulla
- Ajastukset, joilla on alku ja loppu
- Ajastukset, jotka sytyttävät ja sammuttavat valot häivyttäen
- Siirrä laitteita toiseen huoneeseen
- Päivitä huoneen kaikki laitteet peräkkäin
- Lukitse sovellus PIN-koodilla
- Mqtt-yhteys yhdyskäytävälle
- Uudet ohjesivut

## Firmware
- Versio 5.1.15 Orvantan laitteille
- Versio 1.6.2 laitteille, joissa on ESP32`,
  v2_0_15: `## 2.0.15
- Korjaus: Seinäkytkimet heräävät nopeammin, kun tallennat uusia asetuksia
- Korjaus: Poistetut tilanteet katoavat suosikeista`,
  v2_0_14: `## 2.0.14
- Ominaisuus: Tallenna lempivärisi ja värilämpötilasi
- Korjaus: Väriympyrä seuraa sormeasi tarkemmin`,
  v2_0_13: `## 2.0.13
- Ominaisuus: Määritä Lighting Pad Loungen anturit
- Korjaus: Uudelleen nimetyt laitteet näkyvät kaikkialla uudella nimellään`,
  v2_0_12: `## 2.0.12
- Ominaisuus: Arkistoi verkot, joita et juuri nyt tarvitse
- Korjaus: Sovellus yhdistää nopeammin, kun Bluetooth on otettu käyttöön`,
  v2_0_11: `## 2.0.11
- Ominaisuus: Näytä valojen värilämpötila laiteluettelossa
- Korjaus: Keskiyön tienoon ajastukset toimivat oikeina päivinä`,
  v2_0_10: `## 2.0.10
- Ominaisuus: Ota Zentrio-yksikön anturiportti käyttöön sovelluksessa
- Korjaus: Zentrio-yksikön uudelleenmääritys säilyttää sen laitteiden nimet`,
  v2_0_9: `## 2.0.9
- Ominaisuus: Valitse, mitä valot tekevät sähkökatkon jälkeen
- Korjaus: Sovellus kysyy, ennen kuin se korvaa verkon, jonka tuot uudelleen`,
  v2_0_8: `## 2.0.8
- Ominaisuus: Yhdistä yhdyskäytävä WiFin kautta
- Korjaus: Päivityksen edistymispalkki ei enää hyppää taaksepäin`,
  v2_0_7: `## 2.0.7
- Ominaisuus: Lisää EnOcean-kytkimiä niiden QR-koodilla
- Korjaus: Suuret ryhmät syttyvät ja sammuvat yhtä aikaa`,
  v2_0_6: `## 2.0.6
- Ominaisuus: Uusi Orvantan valologo aloitussivulla
- Korjaus: Verkon jakaminen toimii kaikissa Android-puhelimissa`,
  v2_0_5: `## 2.0.5
- Ominaisuus: Tuki Rozizen kattovalaisimille, joissa on säädettävä valkoinen
- Korjaus: Tilanteet tallentuvat laitteisiin, joihin ei aiemmin saatu yhteyttä`,
  v2_0_4: `## 2.0.4
- Ominaisuus: Uusi Orvantan valologo sovelluksen kuvakkeena
- Korjaus: Huoneet näyttävät oikean määrän laitteita`,
  v2_0_3: `## 2.0.3
- Ominaisuus: Tuki Tirsa-lampuille
- Korjaus: Himmennys säätöpyörällä on pehmeämpää`,
  v2_0_2: `## 2.0.2
- Ominaisuus: Valitse vaalea tai tumma teema
- Korjaus: Näppäimistö ei enää peitä laitteen nimeä`,
  v2_0_1: `## 2.0.1
- Ominaisuus: Tunnista laite, ennen kuin lisäät sen
- Korjaus: Ensimmäisen sovelluksen verkot säilyttävät huoneidensa symbolit`,
  v2_0_0: `## 2.0.0
- Täysin uusi sovellus ja raikas ulkoasu
- Asennustila asentajille ja ohjaustila arkeen
- Tilanteet, joissa on laitteita kaikista huoneista
- Ajastukset, jotka kytkevät laitteet päälle ja pois itsestään
- Puheohjaus Amazon Alexalla ja Linvo Mesh Gatewaylla`,
};
