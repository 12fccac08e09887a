export default {
  add_title: 'Adaugă întrerupător EnOcean',
  add_button: 'Adaugă întrerupător EnOcean',
  selection: {
    title: 'EnOcean',
    description:
      'Întrerupătoarele EnOcean funcționează fără cabluri și baterii. Cel dublu are două clapete alăturate.',
    single: 'Întrerupător EnOcean',
    double: 'Întrerupător EnOcean dublu',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Numele întrerupătorului',
  },
  position: {
    title: 'Loc',
    instructions:
      'Pune întrerupătorul acolo unde vrei să îl folosești.\nTrebuie să fie aproape de dispozitivul care îi primește semnalul.',
  },
  parent: {
    title: 'Dispozitiv receptor',
    description: 'Care dispozitiv să primească semnalul întrerupătorului? Alege unul din apropierea lui.',
    config_error: 'Acest dispozitiv nu poate primi un întrerupător EnOcean',
    almost: 'Aproape gata',
    ready:
      'Dispozitivul poate primi acum semnalul unui întrerupător. Mai trebuie doar să îi arăți care este al tău.',
    count: 'Întrerupătoare EnOcean: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Scanează codul QR',
    instructions: 'Scanează codul QR de pe spatele întrerupătorului',
    teach_in_instead: 'Nu ai cod QR? Folosește butoanele',
    teaching: 'Se adaugă întrerupătorul...',
    wrong_code: 'Acest cod este al altui obiect. Scanează-l pe cel de pe spatele întrerupătorului.',
    no_answer: 'Dispozitivul receptor nu a răspuns. Scanează din nou codul.',
  },
  teach_in: {
    title: 'Adăugare cu butoanele',
    instructions_single:
      'Ține apăsat de două ori butonul de sus, atât cât se arată aici. Dacă aplicația nu merge mai departe, repetă.',
    instructions_double:
      'Ține apăsat de două ori butonul din stânga sus, atât cât se arată aici. Dacă aplicația nu merge mai departe, repetă.',
    seconds: '{{seconds}} s',
    second: '1 s',
    scan_instead: 'Scanează codul QR',
  },
  orientation: {
    title: 'Orientare',
    missing: 'Întrerupătorul mai are nevoie de o apăsare ca să funcționeze',
    instructions: 'Apasă butonul evidențiat, ca întrerupătorul să știe unde este partea de sus',
  },
  room: {
    title: 'Cameră',
  },
};
