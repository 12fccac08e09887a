export default {
  title: 'Eikö jokin toimi?',
  subtitle: 'Valo ei syty, kytkin ei tee mitään',
  description1: {
    text: `# Valo ei syty
1: **Onko siinä virta?** Katso, onko tavallinen seinäkytkin tai pistorasia pois päältä, ja tarkista sulake. Valo tarvitsee virtaa koko ajan.
2: **Sytytä se sovelluksessa.** Jos se nyt palaa, mikään ei ole rikki: se oli vain sammutettu tai himmennetty.
3: **Sanooko sovellus, ettei yhteyttä ole?** Mene valon lähelle. Jos se auttaa, valo on liian kaukana muista laitteista. Sivu **Kantama** kertoo lisää.
4: **Sanooko sovellus, että se on päällä?** Tarkista sitten lamppu tai valon pistoke yksikössä.

Yhä pimeää? Katkaise virta, kytke se takaisin ja odota muutama sekunti.

# Kytkin tai kaukosäädin ei tee mitään
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kytkin tai kaukosäädin. Jos sitä ei ole vielä yhdistetty mihinkään, valitse, mitä se ohjaa.
3: Avaa sen valikko ja napauta **Tarkista paristo**.
4: Vie se lähemmäs valoja ja yritä uudelleen.

# Mihinkään laitteeseen ei saada yhteyttä
- Ota Bluetooth käyttöön puhelimessa ja anna sovelluksen käyttää sitä.
- Tarkista, että ainakin yhdessä lähellä olevassa verkkovirtalaitteessa on virta.
- Sulje sovellus ja avaa se uudelleen.

# Uusi laite ei ole luettelossa
Sivu **Lisää laite** kertoo, mitä kannattaa tarkistaa. Aiemmin käytössä ollut laite pitää ensin nollata sivun **Nollaa laite** ohjeiden mukaan.`,
  },
};
