export default {
  management: {
    title: 'Gestionarea rețelelor',
    subtitle: 'Toate rețelele tale',
    description1: {
      title: 'Deschide, partajează și uită rețele',
      text: `Ca să îți vezi toate rețelele, deschide setările și atinge **Părăsește**. Acolo le poți deschide, partaja, arhiva și uita.`,
    },
  },
  share: {
    title: 'Partajarea rețelei',
    subtitle: 'Folosește rețeaua pe mai multe telefoane',
    description1: {
      title: 'Partajează-ți rețeaua',
      text: `# Partajează o rețea
Partajează rețeaua cu toți cei care trebuie să controleze dispozitivele tale.

1: Deschide setările și atinge **Partajează**.
2: Alege cum trimiți fișierul, de exemplu prin mesaj sau email.

# Deschide o rețea partajată
Atinge fișierul pe celălalt telefon și deschide-l cu această aplicație.

## Dacă nu merge
Salvează întâi fișierul. Apoi importă-l cum scrie pe pagina **Crearea și importul unei rețele mesh**.

# Ține telefoanele la zi
O rețea partajată este o copie. Când adaugi mai târziu dispozitive sau schimbi grupuri, partajeaz-o din nou. Deschide noul fișier pe celălalt telefon. Aplicația spune ce se pierde dacă atingi **Înlocuiește** și ce rămâne dacă atingi **Combină**. Dacă nu vezi acest buton, atinge **Înlocuiește**.

# Înainte să schimbi telefonul
Copia de rezervă a telefonului nu conține rețelele tale. Partajează întâi fiecare rețea și deschide-i fișierul pe noul telefon.`,
    },
  },
  backup: {
    title: 'Copii de rezervă',
    subtitle: 'Ține-ți rețelele în siguranță',
    description1: {
      title: 'Fișiere și cloud',
      text: `Partajează o rețea și păstrează-i fișierul într-un loc sigur. O rețea cu gateway este salvată și în contul tău Linvo Cloud.`,
    },
  },
  range: {
    title: 'Rază de acțiune',
    subtitle: 'Cât de departe ajunge rețeaua',
    description1: {
      title: 'Mărește-ți rețeaua',
      text: `Dispozitivele alimentate permanent dau mesajele mai departe. Fiecare dintre ele îți mărește rețeaua.`,
    },
  },
};
