/**
 * Slovak title, hint and button label for the offer to tune the network's connection settings.
 */
export default {
  title: 'K dispozícii je rýchlejšie spojenie',
  hint: 'Aktualizujte nastavenia spojenia, aby zariadenia reagovali rýchlejšie a spoľahlivejšie.',
  button: 'Optimalizovať sieť',
};
