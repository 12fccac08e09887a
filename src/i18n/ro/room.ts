/**
 * Supplies the Romanian texts for creating and deleting rooms and for moving devices between them.
 * The deletion text promises that devices in the room are first given another one, so that choice
 * has to come before the removal. Moving names the old room in step2 and the new one in step3.
 * Those two steps write the name mark with inner spaces, unlike roomName, so whatever fills the
 * marks must accept both spellings. The device_subtitle text describes a device whose move is only
 * partly done.
 */
export default {
  title: 'Cameră',
  management: {
    title: 'Camerele mele',
    create: 'Creează cameră',
    add: 'Adaugă cameră',
    name_placeholder: 'Numele camerei',
    empty_placeholder: 'Această cameră este goală',
  },
  create: {
    button_title: 'Creează cameră',
  },
  delete: {
    title: 'Șterge camera {{roomName}}',
    question: 'Ștergi camera {{roomName}}?',
    description: 'Camera va fi ștearsă definitiv. Dacă are dispozitive, le alegi întâi altă cameră.',
    abort_alert: {
      title: 'Te rugăm să aștepți',
      description:
        'Aplicația încă îți actualizează dispozitivele. Așteaptă până se termină și ține-o deschisă.',
    },
    progress: {
      prepare: 'Pregătire',
      remove: {
        group: 'Se șterge camera',
      },
    },
    success: {
      description: 'Camera a fost ștearsă',
    },
  },
  move: {
    title: 'Mută dispozitive',
    select_all: 'Selectează tot',
    deselect_all: 'Deselectează tot',
    move_to: 'Mută în',
    progress: {
      title: 'Se mută dispozitivele',
      step1: 'Se pregătește mutarea',
      step2: 'Camera veche: {{ name }}',
      step3: 'Camera nouă: {{ name }}',
    },
    success: {
      title: 'Gata!',
      subtitle: 'Dispozitivele sunt în camera nouă',
    },
    error: {
      title: 'Dispozitivele nu au fost mutate',
      subtitle: 'Dispozitivele nu au putut fi mutate. Te rugăm să încerci din nou.',
      device_subtitle: 'Încă nu este complet în această cameră',
    },
    problems: {
      deleting: 'Unele dispozitive nu au părăsit încă această cameră',
    },
  },
};
