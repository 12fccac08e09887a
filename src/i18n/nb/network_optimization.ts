export default {
  title: 'Raskere tilkobling tilgjengelig',
  hint: 'Oppdater tilkoblingsinnstillingene til enhetene dine, så de reagerer raskere og mer pålitelig.',
  button: 'Optimaliser nettverket',
};
