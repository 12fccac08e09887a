export default {
  management: {
    title: 'Administrer netværk',
    subtitle: 'Alle dine netværk',
    description1: {
      title: 'Åbn, del og glem netværk',
      text: `Åbn indstillingerne, og tryk på **Forlad** for at se alle dine netværk. Der kan du åbne, dele, arkivere og glemme dem.`,
    },
  },
  share: {
    title: 'Deling af netværk',
    subtitle: 'Brug dit netværk på flere telefoner',
    description1: {
      title: 'Del dit netværk',
      text: `# Del et netværk
Del dit netværk med alle, der skal kunne styre dine enheder.

1: Åbn indstillingerne, og tryk på **Del**.
2: Vælg, hvordan du vil sende filen, for eksempel i en besked eller en mail.

# Åbn et delt netværk
Tryk på filen på den anden telefon, og åbn den med denne app.

## Hvis det ikke virker
Gem filen først. Importer den derefter som beskrevet på siden **Opret/importer Mesh-netværk**.

# Hold dine telefoner opdateret
Et delt netværk er en kopi. Når du senere tilføjer enheder eller ændrer grupper, skal du dele det igen. Åbn den nye fil på den anden telefon. Appen siger, hvad der går tabt, hvis du trykker på **Erstat**, og hvad der bevares, hvis du trykker på **Kombiner**. Hvis du ikke ser denne knap, skal du trykke på **Erstat**.

# Før du skifter telefon
Telefonens egen sikkerhedskopi indeholder ikke dine netværk. Del hvert netværk først, og åbn filen på din nye telefon.`,
    },
  },
  backup: {
    title: 'Sikkerhedskopier netværk',
    subtitle: 'Pas godt på dine netværk',
    description1: {
      title: 'Filer og sky',
      text: `Del et netværk, og gem filen et sikkert sted. Et netværk med en gateway gemmes også på din Linvo Cloud-konto.`,
    },
  },
  range: {
    title: 'Rækkevidde',
    subtitle: 'Hvor langt dit netværk når',
    description1: {
      title: 'Gør dit netværk større',
      text: `Netdrevne enheder sender meddelelser videre. Hver af dem gør dit netværk større.`,
    },
  },
};
