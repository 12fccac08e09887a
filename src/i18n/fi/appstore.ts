/**
 * Holds the Finnish store listing: long and short descriptions, release notes and image captions.
 * The long description is a template literal, so its line breaks, blank lines and hyphens are part
 * of the published text, and indenting the lines to match the code would put spaces into it. It
 * starts right after the backtick to avoid an empty first line. The release notes use a quoted
 * string instead, where \n makes the breaks.
 */
export default {
  description: `Orvanta Linvo Mesh kokoaa valot, kalusteet ja kytkimet yhteen sovellukseen.

OHJAA KAIKKEA YHDELLÄ NAPAUTUKSELLA
- Sytytä, sammuta ja himmennä valoja ja valitse niiden valkosävy ja väri
- Ohjaa kokonaisia huoneita ja ryhmiä yhtä aikaa
- Tallenna lempitunnelmasi tilanteiksi
- Anna ajastusten kytkeä laitteet päälle ja pois

KOTI KUNTOON MINUUTEISSA
- Lisää laitteet vaihe vaiheelta, ilman työkaluja
- Valitse, mitä seinäkytkimet, kaukosäätimet ja anturit ohjaavat
- Jaa verkko perheesi kanssa

LUOTETTAVA JA TURVALLINEN
- Toimii Bluetooth Meshillä, ilman internetiä ja pilveä
- Kaikki viestit on salattu
- Lukitse sovellus PIN-koodilla, niin verkkosi on suojassa muutoksilta

ENEMMÄN YHDYSKÄYTÄVÄLLÄ
Yhdistä verkkosi Linvo Cloudiin Linvo Mesh Gatewayn avulla ja ohjaa laitteitasi puheella Amazon Alexan kautta.

Sovelluksen käyttöön tarvitset laitteita ORVANTALTA tai joltakin kumppaniltamme.`,
  description_short: 'Ohjaa valoja, kalusteita ja kytkimiä yhdellä sovelluksella',
  release_notes:
    'Hei!\nKiitos, että käytät Orvanta Linvo Meshiä. Tämä versio tekee sovelluksesta nopeamman ja luotettavamman.\nKaikki uusi on sovelluksessa kohdassa ”Versiohistoria”.',
  images: {
    img1: 'Ohjaa kotiasi yhdellä napautuksella',
    img2: 'Sopiva tunnelma joka hetkeen',
    img3: 'Kaikki huoneet yhdellä silmäyksellä',
    img4: 'Värit ja valkosävyt mielesi mukaan',
    img5: 'Ajastukset hoitavat työn puolestasi',
    img6: 'Lisää laitteet vaihe vaiheelta',
    img7: 'Kytkimet ja anturit, jotka tekevät mitä haluat',
    img8: 'Puheohjaus Amazon Alexalla',
  },
};
