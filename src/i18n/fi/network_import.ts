export default {
  qr: {
    loading_title: 'Ladataan verkkoa',
    success_description: 'Verkkosi on ladattu ja käyttövalmis',
    permissions: {
      title: 'Kameran käyttö',
      description: 'Sovellus tarvitsee kameraa verkon QR-koodin skannaamiseen.',
      description_extension: 'Voit muuttaa tätä milloin vain puhelimen asetuksissa.',
    },
    scanner: {
      title: 'Skannaa verkon QR-koodi',
      invalid_url: 'Tässä QR-koodissa ei ole verkkoa. Kokeile toista.',
    },
    error: {
      download: {
        title: 'Lataus epäonnistui',
        subtitle: 'Verkkoa ei voitu ladata. Tarkista internetyhteys ja yritä uudelleen.',
      },
      import: {
        title: 'Tuonti epäonnistui',
        subtitle: 'Verkkoa ei tuotu. Tarkista tiedosto tai QR-koodi ja yritä uudelleen.',
      },
    },
    abort_alert: {
      title: 'Odota',
      description:
        'Jos keskeytät nyt, verkko voi muuttua käyttökelvottomaksi. Odota, kunnes tuonti on valmis, ja pidä sovellus auki.',
    },
  },
  incompatible_alert: {
    title: 'Verkkoa ei tueta',
    description:
      'Tämä verkko on tehty uudemmalla sovellusversiolla. Päivitä sovellus, niin voit käyttää sitä.',
    button: {
      update: 'Päivitä sovellus',
      cancel: 'Peruuta',
    },
  },
  import: {
    loading_title: 'Tuodaan verkkoa',
    unlock_description: 'Sovellus on lukittu. Syötä PIN, niin voit tuoda verkon.',
    success_description: 'Verkkosi on tuotu ja käyttövalmis',
    left_out:
      'Osaa siitä ei voitu lukea, ja se puuttuu. Tämän luettelon laitteet pitää nollata, ennen kuin voit lisätä ne uudelleen:',
  },
  replace_alert: {
    title: 'Korvataanko verkko?',
    description:
      'Tämä verkko on jo puhelimessasi. Jos korvaat sen, menetät kaikki tässä puhelimessa tekemäsi muutokset.',
    missing:
      'Tämä verkko on jo puhelimessasi, ja vain sinun puhelimessasi on: {{names}}.\nJos yhdistät molemmat, tämä säilyy, ja kaikki muu on kuten uudessa verkossa. Jos korvaat verkon, tämä katoaa, ja tämän luettelon laitteet pitää nollata, ennen kuin voit lisätä ne uudelleen.',
    returning:
      'Poistettu puhelimestasi, mutta yhä uudessa verkossa: {{names}}.\nJos korvaat verkon, se palaa. Jos yhdistät molemmat, se pysyy poistettuna.',
    ending:
      'Katoaa joka tapauksessa, koska se tarvitsee tilanteen, joka on poistettu uudesta verkosta: {{names}}.',
    clash:
      'Näillä on sama osoite, joten ne toimisivat aina yhdessä: {{here}} ja {{there}}. Valitse Peruuta, poista {{here}} tästä puhelimesta ja avaa sitten tiedosto uudelleen.',
    left: 'Uuden verkon mukaan nämä laitteet on poistettu tai lisätty uudelleen: {{names}}.\nJos se ei pidä paikkaansa, valitse Peruuta. Muuten puhelimesi ei enää pysty ohjaamaan niitä.',
    replace: 'Korvaa',
    combine: 'Yhdistä',
  },
  error: {
    stranger: {
      title: 'Tämä on toinen verkko',
      subtitle:
        'Sillä on sama tunniste kuin verkolla {{name}}, mutta sen avaimet eivät sovi laitteisiisi. {{name}} säilyy ennallaan.',
    },
    version: {
      title: 'Versiota ei tueta',
      subtitle: `Tämä verkko on tehty uudemmalla sovellusversiolla. Päivitä sovellus ja tuo verkko sitten uudelleen.

Verkon versio: {{version}}
Uusin tuettu versio: {{maxSupportedVersion}}`,
    },
  },
};
