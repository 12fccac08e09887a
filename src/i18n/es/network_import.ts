export default {
  qr: {
    loading_title: 'Descargando la red',
    success_description: 'Tu red se ha descargado y está lista para usar',
    permissions: {
      title: 'Acceso a la cámara',
      description: 'La app necesita tu cámara para escanear el código QR de una red.',
      description_extension: 'Puedes cambiarlo cuando quieras en los ajustes de tu teléfono.',
    },
    scanner: {
      title: 'Escanear el código QR de la red',
      invalid_url: 'Este código QR no contiene ninguna red. Prueba con otro.',
    },
    error: {
      download: {
        title: 'Error de descarga',
        subtitle: 'No se pudo descargar la red. Comprueba tu conexión a Internet e inténtalo de nuevo.',
      },
      import: {
        title: 'Error de importación',
        subtitle: 'La red no se importó. Comprueba el archivo o el código QR e inténtalo de nuevo.',
      },
    },
    abort_alert: {
      title: 'Espera, por favor',
      description:
        'Si paras ahora, la red puede quedar inservible. Espera a que termine la importación y mantén la app abierta.',
    },
  },
  incompatible_alert: {
    title: 'Red no compatible',
    description: 'Esta red se creó con una versión más reciente de la app. Actualiza la app para usarla.',
    button: {
      update: 'Actualizar la app',
      cancel: 'Cancelar',
    },
  },
  import: {
    loading_title: 'Importando la red',
    unlock_description: 'La app está bloqueada. Introduce tu PIN para importar la red.',
    success_description: 'Tu red se ha importado y está lista para usar',
    left_out:
      'Una parte no se ha podido leer y falta. Hay que restablecer los dispositivos de esta lista antes de volver a añadirlos:',
  },
  replace_alert: {
    title: '¿Sustituir la red?',
    description:
      'Esta red ya está en tu teléfono. Si la sustituyes, se pierden todos los cambios que hayas hecho en este teléfono.',
    missing:
      'Esta red ya está en tu teléfono, y solo tu teléfono conoce: {{names}}.\nSi combinas las dos, esto se conserva y todo lo demás queda como en la red nueva. Si sustituyes la red, esto se pierde y habrá que restablecer los dispositivos de esta lista antes de volver a añadirlos.',
    returning:
      'Eliminado en tu teléfono, pero aún en la red nueva: {{names}}.\nSi sustituyes la red, vuelve. Si combinas las dos, sigue eliminado.',
    ending:
      'Se pierde en cualquier caso, porque necesita una escena que se ha eliminado en la red nueva: {{names}}.',
    clash:
      '{{here}} y {{there}} tienen la misma dirección y reaccionarían siempre juntos. Elige «Cancelar», elimina {{here}} en este teléfono y vuelve a abrir el archivo.',
    left: 'Según la red nueva, estos dispositivos se han eliminado o se han vuelto a añadir: {{names}}.\nSi no es cierto, elige «Cancelar»; si no, tu teléfono ya no podrá controlarlos.',
    replace: 'Sustituir',
    combine: 'Combinar',
  },
  error: {
    stranger: {
      title: 'Es otra red',
      subtitle:
        'Se presenta como {{name}}, pero sus claves no corresponden a tus dispositivos. {{name}} se queda como está.',
    },
    version: {
      title: 'Versión no compatible',
      subtitle: `Esta red se creó con una versión más reciente de la app. Actualiza la app y vuelve a importar la red.

Versión de la red: {{version}}
Versión más alta compatible: {{maxSupportedVersion}}`,
    },
  },
};
