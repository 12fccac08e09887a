export default {
  title: 'Lisää laite',
  tip: 'Vinkki',
  tip_description:
    'Sovellus löytää vain laitteet, joissa on virta ja jotka eivät vielä kuulu verkkoon. Onko laite ollut käytössä aiemmin? Nollaa se ensin.',
  asleep:
    'Puuttuuko kytkin tai anturi? Herätä se painamalla jotakin sen painiketta tai liikuttamalla kättäsi sen edessä.',
  scanning: {
    environment: 'Etsitään lähellä olevia laitteita...',
    empty: 'Uusia laitteita ei löytynyt',
    empty_placeholder: {
      description: 'Laitteita ei löytynyt',
      button: 'Etsi uudelleen',
    },
  },
};
