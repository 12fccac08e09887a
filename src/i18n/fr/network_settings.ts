export default {
  suggestions: 'Suggestions',
  new_title: 'Nouveau réseau',
  suggestion_back: ' (réseau)',
  forget_button: 'Oublier le réseau',
  forget: {
    only_one: "C'est le seul réseau de ce téléphone. Ajoutez-en d'abord un autre.",
    title: 'Oublier le réseau ?',
    description: 'Le réseau sera retiré de ce téléphone.',
    success: 'Le réseau a été retiré de ce téléphone',
    error: {
      title: 'Réseau non retiré',
      description: "Le réseau n'a pas pu être lu et se trouve encore sur ce téléphone. Veuillez réessayer.",
    },
    description_extended:
      "Si vous oubliez « {{name}} », il disparaît de ce téléphone et vous ne pouvez plus commander ses appareils. Pour le garder, partagez-le d'abord.",
    button: {
      cancel: 'Annuler',
      confirm: 'Oublier',
    },
  },
  firmware_section: {
    title: 'Version du firmware',
    some: {
      outdated: "Certains appareils ont besoin d'une mise à jour",
      outdated_description: 'Passez-les à la version {{version}} pour profiter de toutes les fonctions',
    },
    all_updated: {
      title: 'Tous les appareils sont à jour',
      description: "Profitez d'Orvanta Linvo Mesh version {{version}}",
    },
  },
  assistant: {
    section_title: "Assistant d'optimisation",
    done: {
      title: 'Votre réseau est optimisé',
      hint: 'Il ne reste rien à faire',
    },
    optimize: {
      title: 'Optimisez votre réseau',
      hint: 'De meilleurs réglages de connexion sont disponibles',
      button: 'Optimiser',
    },
  },
  manual: {
    bootloader_update_title: 'Mettre à jour le firmware de base de vos appareils',
    resettable_title: 'Rechercher les appareils réinitialisables',
    update_title: 'Rechercher les appareils en mode mise à jour',
  },
  input: {
    name_label: 'Nom du réseau',
    location: {
      label: 'Lieu',
      placeholder: 'Par exemple, Maison',
    },
  },
  transmit: {
    count: 'Transmissions dans le réseau : {{transmitCount}}',
    interval: 'Intervalle de transmission du réseau : {{interval}}',
    button: 'Régler la transmission',
  },
  relay: {
    count: 'Retransmissions du relais : {{relayCount}}',
    interval: 'Intervalle de retransmission du relais : {{interval}}',
    button: 'Régler le relais',
  },
  archive: {
    title: 'Archiver',
  },
  unarchive: {
    title: 'Désarchiver',
  },
};
