export default {
  header: 'Gedrag na stroomuitval',
  configured: 'Geconfigureerde apparaten',
  failed: 'Niet gelukt',
  not_supported: 'Voor dit apparaat kun je het gedrag na stroomuitval niet instellen.',
  not_supported_short: 'Niet ondersteund',
  turn: {
    off: {
      title: 'Uit',
      description: 'Na stroomuitval blijven lampen uit',
    },
    on: {
      title: 'Aan',
      description: 'Na stroomuitval gaan lampen aan',
    },
  },
  alert: {
    title: 'Ook je bestaande lampen wijzigen?',
    description: 'In een groot netwerk kan dit even duren.',
    later: 'Later',
    now: 'Nu',
  },
  remember: {
    title: 'Laatste stand',
    description: 'Na stroomuitval gaan lampen terug naar hun laatste stand',
  },
  default: {
    title: 'Eigen stand',
    subtitle: 'Na stroomuitval starten lampen zoals jij ze hebt ingesteld',
    button: 'Instellen voor alle apparaten',
    update: 'Tik op "Huidige instellingen gebruiken" om de lamp te laten starten zoals hij nu is ingesteld',
    button_update: 'Huidige instellingen gebruiken',
    description: {
      title: 'Eigen stand',
      description:
        'Je kunt ook bepalen hoe een lamp start. Doe dit voor elke lamp apart: open de pagina van de lamp en dan de instellingen.',
    },
  },
  info: {
    title: 'Standaard na stroomuitval',
    description:
      'Deze instelling geldt voor apparaten die je vanaf nu toevoegt. Tik op "Instellen voor alle apparaten" om je bestaande apparaten te wijzigen.',
  },
  process: {
    title: 'Gedrag na stroomuitval bijwerken',
    done: 'Gedrag na stroomuitval bijgewerkt',
    info: 'De instelling geldt nu voor alle apparaten in je netwerk',
    info_without: 'De instelling geldt nu voor alle apparaten die deze ondersteunen. Ongewijzigd: {{names}}',
    description: '{{deviceName}} configureren',
  },
};
