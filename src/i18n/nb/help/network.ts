export default {
  management: {
    title: 'Administrer nettverk',
    subtitle: 'Alle nettverkene dine',
    description1: {
      title: 'Åpne, dele og glemme nettverk',
      text: `Åpne innstillingene, og trykk på **Forlat** for å se alle nettverkene dine. Der kan du åpne, dele, arkivere og glemme dem.`,
    },
  },
  share: {
    title: 'Del nettverk',
    subtitle: 'Bruk nettverket på flere telefoner',
    description1: {
      title: 'Del nettverket ditt',
      text: `# Del et nettverk
Del nettverket med alle som skal kunne styre enhetene dine.

1: Åpne innstillingene, og trykk på **Del**.
2: Velg hvordan du vil sende filen, for eksempel i en melding eller e-post.

# Åpne et delt nettverk
Trykk på filen på den andre telefonen, og åpne den med denne appen.

## Hvis dette ikke virker
Lagre filen først. Importer den deretter som beskrevet på siden **Opprett/importer mesh-nettverk**.

# Hold telefonene oppdatert
Et delt nettverk er en kopi. Når du senere legger til enheter eller endrer grupper, må du dele det på nytt. Åpne den nye filen på den andre telefonen. Appen sier hva som går tapt hvis du trykker på **Erstatt**, og hva som beholdes hvis du trykker på **Kombiner**. Hvis du ikke ser denne knappen, trykker du på **Erstatt**.

# Før du bytter telefon
Telefonens egen sikkerhetskopi inneholder ikke nettverkene dine. Del hvert nettverk først, og åpne filen på den nye telefonen.`,
    },
  },
  backup: {
    title: 'Sikkerhetskopier nettverk',
    subtitle: 'Ta vare på nettverkene dine',
    description1: {
      title: 'Filer og sky',
      text: `Del et nettverk, og oppbevar filen på et trygt sted. Et nettverk med en gateway lagres også i Linvo Cloud-kontoen din.`,
    },
  },
  range: {
    title: 'Rekkevidde',
    subtitle: 'Hvor langt nettverket ditt når',
    description1: {
      title: 'Gjør nettverket større',
      text: `Nettdrevne enheter sender meldinger videre. Hver av dem gjør nettverket ditt større.`,
    },
  },
};
