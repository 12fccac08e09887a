/**
 * Italian texts shown in place of empty lists. Groups, scenes and schedules each have two
 * variants: the plain one invites the user to create the first entry, while the no_devices one
 * says that there is nothing to put in yet and asks for a device first. The escaped line break
 * parts the statement from the call to action, except in the filtered device text, which is a
 * single line.
 */
export default {
  group_empty_placeholder_title: 'Controlla più dispositivi insieme.\nCrea il tuo primo gruppo!',
  scenes_empty_placeholder_title: "L'atmosfera giusta con un tocco.\nCrea la tua prima scena!",
  schedules_empty_placeholder_title:
    'Lascia che le luci si accendano e si spengano da sole.\nCrea il tuo primo programma!',
  schedules_empty_placeholder_title_no_devices:
    'Non ci sono ancora dispositivi per un programma.\nAggiungi prima una luce.',
  dashboard_empty_placeholder_title: 'Ancora nessun dispositivo.\nAggiungi il primo!',
  group_empty_placeholder_title_no_devices:
    "Non c'è ancora nulla da mettere in un gruppo.\nAggiungi prima una luce o un altro dispositivo.",
  scenes_empty_placeholder_title_no_devices:
    'Non ci sono ancora dispositivi per una scena.\nAggiungi prima una luce.',
  devices_empty_filtered_placeholder_title: 'Nessun dispositivo di questo tipo',
};
