export default {
  zentrio: {
    title: 'Configurează Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Alege ce este conectat',
      text: `# Ce este conectat?
1. Deschide controlerul și atinge **Adaugă dispozitive**.
2. Alege ce este conectat la fiecare port.
3. Atinge **Înainte**.`,
    },
  },
  wallswitch: {
    title: 'Configurează întrerupătorul de perete',
    subtitle: 'Întrerupător de perete',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze întrerupătorul?
1. Deschide întrerupătorul și atinge **Configurare rapidă**.
2. Alege un grup sau o cameră.
3. Ține apăsat orice buton ca să trezești întrerupătorul.`,
    },
  },
  two_channel_interface: {
    title: 'Configurează interfața cu 2 canale',
    subtitle: 'Interfață cu 2 canale',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze întrerupătoarele?
1. Deschide elementul celor două intrări.
2. Atinge **Configurare rapidă** și alege un grup sau o cameră.`,
    },
  },
  four_channel_interface: {
    title: 'Configurează interfața cu 4 canale',
    subtitle: 'Interfață cu 4 canale',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze butoanele?
1. Deschide interfața și atinge **Configurare rapidă**.
2. Alege un grup sau o cameră.
3. Ține apăsat un buton ca să trezești interfața.`,
    },
  },
  remote: {
    title: 'Configurează telecomanda',
    subtitle: 'Telecomandă',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze telecomanda?
1. Deschide telecomanda și alege un canal.
2. Atinge **Conectează** și alege un grup sau o cameră.
3. Ține apăsat orice buton ca să trezești telecomanda.`,
    },
  },
  sensors: {
    title: 'Configurează senzorii',
    subtitle: 'Senzori',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze senzorul?
1. Deschide senzorul și atinge **Conectează**.
2. Alege un grup, o cameră sau câteva dispozitive.`,
    },
  },
  furniture_switch: {
    title: 'Configurează întrerupătorul de mobilă',
    subtitle: 'Întrerupător de mobilă',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze întrerupătorul de mobilă?
1. Deschide întrerupătorul de mobilă și atinge **Conectează**.
2. Alege un grup sau o cameră.
3. Ține apăsat orice buton ca să trezești întrerupătorul de mobilă.`,
    },
  },
  motion_sensor: {
    title: 'Configurează senzorul de mișcare',
    subtitle: 'Senzor de mișcare',
    description1: {
      title: 'Alege ce controlează',
      text: `# Ce să controleze senzorul de mișcare?
1. Deschide senzorul și atinge **Conectează**.
2. Alege un grup sau o cameră.
3. Mișcă mâna prin fața senzorului ca să îl trezești.`,
    },
  },
  enocean_switch: {
    title: 'Întrerupător EnOcean',
    subtitle: 'Adaugă un întrerupător EnOcean',
    description1: {
      title: 'Adaugă întrerupătorul',
      text: `Întrerupătoarele EnOcean nu au nevoie de baterie: apăsarea unui buton produce destulă energie ca să trimită un semnal. Ele nu pot intra singure în rețeaua mesh. Un dispozitiv din apropiere alimentat permanent, cum ar fi un controler, le primește semnalul și îl dă mai departe.

Ca să adaugi un întrerupător, deschide fila **Dispozitive** în modul configurare. Atinge **Adaugă dispozitiv** sau semnul plus, apoi **Adaugă întrerupător EnOcean**. Acest buton apare când rețeaua are un dispozitiv care poate primi semnalul. Alege întrerupătorul, numele și camera lui, apoi dispozitivul care să îi primească semnalul. Pune întrerupătorul aproape de acest dispozitiv.

Acum scanează codul QR de pe spatele întrerupătorului. Dacă nu poți, atinge **Nu ai cod QR? Folosește butoanele** și apasă butonul așa cum se arată acolo. La sfârșit, apasă butonul evidențiat, ca întrerupătorul să știe unde este partea de sus.

Întrerupătorul este acum în lista ta de dispozitive. Deschide-l și alege ce controlează butoanele lui, la fel ca la un întrerupător de perete.`,
    },
  },
  quendra: {
    title: 'Configurează Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Alege ce este conectat',
      text: `# Ce este conectat?
1. Deschide controlerul și atinge **Adaugă dispozitive**.
2. Alege ce este conectat la fiecare port.
3. Atinge **Înainte**.`,
    },
  },
};
