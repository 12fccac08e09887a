/**
 * Supplies the Romanian texts for bringing in a network by QR code or file, from camera access to
 * success or failure. The replace_alert texts must match what the merge does: combining keeps the
 * items only this phone knows and leaves deleted ones deleted, while replacing drops the former
 * and brings back the latter. The ending text covers items lost either way. Several messages tell
 * the user to pick "Anulează", so the button shown with them needs that label. The version
 * subtitle is a template literal whose line breaks are displayed; its marks lack a dollar sign, so
 * JavaScript leaves them untouched.
 */
export default {
  qr: {
    loading_title: 'Se descarcă rețeaua',
    success_description: 'Rețeaua a fost descărcată și este gata de folosit',
    permissions: {
      title: 'Acces la camera foto',
      description: 'Aplicația are nevoie de camera foto ca să scaneze codul QR al unei rețele.',
      description_extension: 'Poți schimba asta oricând în setările telefonului.',
    },
    scanner: {
      title: 'Scanează codul QR al rețelei',
      invalid_url: 'Acest cod QR nu conține o rețea. Încearcă altul.',
    },
    error: {
      download: {
        title: 'Descărcarea nu a reușit',
        subtitle: 'Rețeaua nu a putut fi descărcată. Verifică conexiunea la internet și încearcă din nou.',
      },
      import: {
        title: 'Importul nu a reușit',
        subtitle: 'Rețeaua nu a fost importată. Verifică fișierul sau codul QR și încearcă din nou.',
      },
    },
    abort_alert: {
      title: 'Te rugăm să aștepți',
      description:
        'Dacă oprești acum, rețeaua ar putea deveni inutilizabilă. Așteaptă până se termină importul și ține aplicația deschisă.',
    },
  },
  incompatible_alert: {
    title: 'Rețea neacceptată',
    description:
      'Această rețea a fost făcută cu o versiune mai nouă a aplicației. Actualizează aplicația ca să o folosești.',
    button: {
      update: 'Actualizează aplicația',
      cancel: 'Anulează',
    },
  },
  import: {
    loading_title: 'Se importă rețeaua',
    unlock_description: 'Aplicația este blocată. Introdu PIN-ul ca să imporți rețeaua.',
    success_description: 'Rețeaua a fost importată și este gata de folosit',
    left_out:
      'O parte nu a putut fi citită și lipsește. Dispozitivele din această listă trebuie resetate înainte să le adaugi din nou:',
  },
  replace_alert: {
    title: 'Înlocuiești rețeaua?',
    description:
      'Această rețea este deja în telefonul tău. Dacă o înlocuiești, pierzi toate modificările făcute pe acest telefon.',
    missing:
      'Această rețea este deja în telefonul tău și doar el știe de: {{names}}.\nDacă combini cele două rețele, ce este în această listă rămâne, iar restul devine ca în rețeaua nouă. Dacă înlocuiești rețeaua, lista se pierde, iar dispozitivele din ea trebuie resetate înainte să le adaugi din nou.',
    returning:
      'Șters de pe telefonul tău, dar încă în rețeaua nouă: {{names}}.\nDacă înlocuiești rețeaua, ce este în această listă revine. Dacă combini cele două rețele, rămâne șters.',
    ending:
      'Se pierde în orice caz, pentru că are nevoie de o scenă care a fost ștearsă în rețeaua nouă: {{names}}.',
    clash:
      '{{here}} și {{there}} au aceeași adresă și ar reacționa mereu împreună. Alege Anulează, șterge de pe acest telefon {{here}}, apoi deschide din nou fișierul.',
    left: 'Potrivit rețelei noi, aceste dispozitive au fost șterse sau adăugate din nou: {{names}}.\nDacă nu este adevărat, alege Anulează, altfel telefonul tău nu le va mai putea controla.',
    replace: 'Înlocuiește',
    combine: 'Combină',
  },
  error: {
    stranger: {
      title: 'Aceasta este altă rețea',
      subtitle:
        'Se prezintă drept {{name}}, dar cheile ei nu se potrivesc cu dispozitivele tale. Rețeaua {{name}} rămâne neschimbată.',
    },
    version: {
      title: 'Versiune neacceptată',
      subtitle: `Această rețea a fost făcută cu o versiune mai nouă a aplicației. Actualizează aplicația, apoi importă rețeaua din nou.

Versiunea rețelei: {{version}}
Cea mai nouă versiune acceptată: {{maxSupportedVersion}}`,
    },
  },
};
