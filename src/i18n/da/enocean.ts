/**
 * Supplies the Danish text for adding an EnOcean switch: choosing its type, naming and placing it,
 * picking the device that receives its signal, then identifying the switch by QR code or by button
 * presses. The two ways point at each other, through scan.teach_in_instead and
 * teach_in.scan_instead. Single and double switches need different teach-in instructions, because
 * the double one names the upper left button and the single one just the upper button.
 * parent.count takes {{enocean}} and {{slot}}, so 1 and 2 read "EnOcean-kontakter: 1/2".
 * teach_in.second is a fixed "1 sek.", while seconds takes its number from {{seconds}}.
 */
export default {
  add_title: 'Tilføj EnOcean-kontakt',
  add_button: 'Tilføj EnOcean-kontakt',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean-kontakter virker uden kabler og batterier. En dobbelt kontakt har to vipper ved siden af hinanden.',
    single: 'EnOcean-kontakt',
    double: 'EnOcean-dobbeltkontakt',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Kontaktens navn',
  },
  position: {
    title: 'Placering',
    instructions:
      'Læg kontakten der, hvor du vil bruge den. Den skal være tæt på den enhed, der modtager dens signal.',
  },
  parent: {
    title: 'Modtagende enhed',
    description: 'Hvilken enhed skal modtage kontaktens signal? Vælg en, der er tæt på.',
    config_error: 'Denne enhed kan ikke modtage en EnOcean-kontakt',
    almost: 'Næsten færdig',
    ready: 'Enheden kan nu modtage signalet fra en kontakt. Vis den nu, hvilken kontakt der er din.',
    count: 'EnOcean-kontakter: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Scan QR-kode',
    instructions: 'Scan QR-koden bag på kontakten',
    teach_in_instead: 'Ingen QR-kode? Brug knapperne',
    teaching: 'Tilføjer kontakten...',
    wrong_code: 'Koden hører til noget andet. Scan den, der sidder bag på kontakten.',
    no_answer: 'Den modtagende enhed svarede ikke. Scan koden igen.',
  },
  teach_in: {
    title: 'Indlæring',
    instructions_single:
      'Hold den øverste knap nede to gange, så længe som vist her. Gør det igen, hvis appen ikke går videre.',
    instructions_double:
      'Hold den øverste venstre knap nede to gange, så længe som vist her. Gør det igen, hvis appen ikke går videre.',
    seconds: '{{seconds}} sek.',
    second: '1 sek.',
    scan_instead: 'Scan QR-kode i stedet',
  },
  orientation: {
    title: 'Retning',
    missing: 'Kontakten mangler ét tryk for at virke',
    instructions: 'Tryk på den markerede knap, så kontakten ved, hvad der er op',
  },
  room: {
    title: 'Rum',
  },
};
