export default {
  management: {
    title: 'Hallitse verkkoja',
    subtitle: 'Kaikki verkkosi',
    description1: {
      title: 'Avaa, jaa ja unohda verkkoja',
      text: `Näet kaikki verkkosi, kun avaat asetukset ja napautat **Poistu**. Siellä voit avata, jakaa, arkistoida ja unohtaa niitä.`,
    },
  },
  share: {
    title: 'Jaa verkko',
    subtitle: 'Käytä verkkoasi useilla puhelimilla',
    description1: {
      title: 'Jaa verkkosi',
      text: `# Jaa verkko
Jaa verkkosi kaikille, joiden pitää voida ohjata laitteitasi.

1: Avaa asetukset ja napauta **Jaa**.
2: Valitse, miten lähetät tiedoston, esimerkiksi viestillä tai sähköpostilla.

# Avaa jaettu verkko
Napauta tiedostoa toisella puhelimella ja avaa se tällä sovelluksella.

## Jos tämä ei toimi
Tallenna tiedosto ensin. Tuo se sitten sivun **Luo tai tuo Mesh-verkko** ohjeiden mukaan.

# Pidä puhelimet ajan tasalla
Jaettu verkko on kopio. Kun lisäät myöhemmin laitteita tai muutat ryhmiä, jaa se uudelleen. Avaa uusi tiedosto toisella puhelimella. Sovellus kertoo, mikä katoaa, jos napautat **Korvaa**, ja mikä säilyy, jos napautat **Yhdistä**. Jos et näe tätä painiketta, napauta **Korvaa**.

# Ennen kuin vaihdat puhelinta
Puhelimen oma varmuuskopio ei sisällä verkkojasi. Jaa ensin jokainen verkko ja avaa sen tiedosto uudessa puhelimessa.`,
    },
  },
  backup: {
    title: 'Varmuuskopioi verkkoja',
    subtitle: 'Pidä verkkosi tallessa',
    description1: {
      title: 'Tiedostot ja pilvi',
      text: `Jaa verkko ja säilytä sen tiedosto turvallisessa paikassa. Verkko, jossa on yhdyskäytävä, tallennetaan myös Linvo Cloud -tilillesi.`,
    },
  },
  range: {
    title: 'Kantama',
    subtitle: 'Kuinka kauas verkkosi ulottuu',
    description1: {
      title: 'Laajenna verkkoasi',
      text: `Verkkovirtalaitteet välittävät viestejä. Jokainen niistä laajentaa verkkoasi.`,
    },
  },
};
