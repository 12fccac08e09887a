export default {
  header: 'Efter strømafbrydelse',
  configured: 'Konfigurerede enheder',
  failed: 'Mislykkede enheder',
  not_supported: 'Enheden har ingen indstillinger for strømafbrydelser.',
  not_supported_short: 'Understøttes ikke',
  turn: {
    off: {
      title: 'Slukket',
      description: 'Lamperne forbliver slukket',
    },
    on: {
      title: 'Tændt',
      description: 'Lamperne tændes',
    },
  },
  alert: {
    title: 'Skal dine eksisterende lamper også ændres?',
    description: 'I et stort netværk kan det tage lidt tid.',
    later: 'Senere',
    now: 'Nu',
  },
  remember: {
    title: 'Seneste tilstand',
    description: 'Lamperne vender tilbage til deres seneste tilstand',
  },
  default: {
    title: 'Egen tilstand',
    subtitle: 'Lamperne starter, som du har indstillet dem',
    button: 'Indstil for alle enheder',
    update: 'Tryk på "Brug nuværende indstillinger", så lampen starter, som den er indstillet nu',
    button_update: 'Brug nuværende indstillinger',
    description: {
      title: 'Egen tilstand',
      description:
        'Du kan også bestemme, hvordan en lampe starter. Gør det for hver lampe for sig: Åbn lampens side og derefter dens indstillinger.',
    },
  },
  info: {
    title: 'Standard efter strømafbrydelse',
    description:
      'Indstillingen gælder for enheder, du tilføjer fra nu af. Tryk på "Indstil for alle enheder" for at ændre dine eksisterende enheder.',
  },
  process: {
    title: 'Opdaterer indstillingen for strømafbrydelse',
    done: 'Indstillingen for strømafbrydelse er opdateret',
    info: 'Indstillingen gælder nu for alle enheder i dit netværk',
    info_without: 'Indstillingen gælder nu for alle enheder, der understøtter den. Ingen ændring: {{names}}',
    description: 'Konfigurerer {{deviceName}}',
  },
};
