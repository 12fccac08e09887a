export default {
  management: {
    title: 'Gestionar redes',
    subtitle: 'Todas tus redes',
    description1: {
      title: 'Abrir, compartir y olvidar redes',
      text: `Para ver todas tus redes, abre los ajustes y toca **Salir**. Allí puedes abrirlas, compartirlas, archivarlas y olvidarlas.`,
    },
  },
  share: {
    title: 'Compartir red',
    subtitle: 'Usa tu red en varios teléfonos',
    description1: {
      title: 'Comparte tu red',
      text: `# Compartir una red
Comparte tu red con todas las personas que deban controlar tus dispositivos.

1: Abre los ajustes y toca **Compartir**.
2: Elige cómo enviar el archivo, por ejemplo por mensaje o correo.

# Abrir una red compartida
Toca el archivo en el otro teléfono y ábrelo con esta app.

## Si no funciona
Guarda primero el archivo. Después impórtalo como se explica en la página **Crear/importar red Mesh**.

# Mantener tus teléfonos al día
Una red compartida es una copia. Si después añades dispositivos o cambias grupos, vuelve a compartirla. Abre el archivo nuevo en el otro teléfono. La app dice allí qué se pierde si tocas **Sustituir** y qué se conserva si tocas **Combinar**. Si no ves este botón, toca **Sustituir**.

# Antes de cambiar de teléfono
La copia de seguridad de tu teléfono no incluye tus redes. Comparte antes cada red y abre su archivo en el teléfono nuevo.`,
    },
  },
  backup: {
    title: 'Hacer copias de las redes',
    subtitle: 'Mantén tus redes a salvo',
    description1: {
      title: 'Archivos y nube',
      text: `Comparte una red y guarda su archivo en un lugar seguro. Una red con gateway también se guarda en tu cuenta Linvo Cloud.`,
    },
  },
  range: {
    title: 'Alcance',
    subtitle: 'Hasta dónde llega tu red',
    description1: {
      title: 'Amplía tu red',
      text: `Los dispositivos conectados a la corriente reenvían mensajes. Cada uno de ellos amplía tu red.`,
    },
  },
};
