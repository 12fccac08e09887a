/**
 * Supplies the Danish text for saving, deleting and reusing groups. Creation and deletion each
 * have their own loading_abort_alert_description, since one says the group is still being saved on
 * its devices and the other that it is still being removed from them; both ask the user to wait
 * with the app open. device_count puts the number after a label, so {{deviceCount}} of 1 or 8
 * gives "Enheder: 1" or "Enheder: 8" and no separate singular is needed. The texts under existing
 * apply to a group with exactly the same devices, and offer a new group or the one already there.
 */
export default {
  naming_button_next: 'Næste',
  edition_success: 'Gruppen er gemt',
  image_selection_title: 'Vælg et billede',
  device_count: 'Enheder: {{deviceCount}}',
  settings_controls: {
    on: 'Tændt',
    off: 'Slukket',
  },
  creation: {
    success: 'Gruppen er klar til brug',
    success_title: 'Udført!',
    loading_abort_alert_description:
      'Gruppen er stadig ved at blive gemt på sine enheder. Vent, indtil det er færdigt, og hold appen åben.',
    unreachable: {
      no_connection: 'Enheder kan ikke nås',
      info: 'Nogle enheder svarer ikke. Kontroller, at de har strøm, og gå tættere på.',
    },
  },
  deletion: {
    title: 'Sletter gruppe',
    success: 'Gruppen er slettet',
    success_title: 'Udført!',
    loading_abort_alert_description:
      'Gruppen er stadig ved at blive fjernet fra sine enheder. Vent, indtil det er færdigt, og hold appen åben.',
    progress: {
      prepare: 'Forbereder',
      remove: {
        devices: 'Fjerner enhederne fra gruppen',
        group: 'Sletter gruppen',
      },
    },
  },
  problems: {
    processing: 'Nogle enheder gik glip af en ændring',
  },
  existing: {
    title: 'Gruppen findes allerede',
    description: 'Du har allerede en gruppe med præcis disse enheder. Vil du bruge den?',
    create: 'Opret ny gruppe',
    connect: 'Brug denne gruppe',
  },
};
