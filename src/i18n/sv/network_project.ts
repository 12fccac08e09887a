/**
 * Swedish texts for finishing an installation and for a network that has no devices yet. The end
 * of setup offers three ways on: hand the network to others, stay in it in control mode, or leave
 * for another one. The \n in the empty title puts the invitation on a line of its own.
 */
export default {
  export: {
    title: 'Slutför installationen',
    share: {
      headline: 'Dela nätverket',
      description: 'Skicka nätverket till andra så att de också kan använda det',
    },
    control: {
      headline: 'Byt till kontrolläge',
      description: 'Stanna i nätverket för att testa det och använda det själv',
    },
    leave: {
      headline: 'Lämna nätverket',
      description: 'Öppna ett annat nätverk eller skapa ett nytt',
    },
  },
  empty: {
    title: 'Det finns inga enheter än.\nLägg till din första!',
    add: 'Lägg till enhet',
  },
};
