export default {
  header: 'Después de un corte de luz',
  configured: 'Dispositivos configurados',
  failed: 'Dispositivos con error',
  not_supported: 'Este dispositivo no tiene ajustes para cortes de luz.',
  not_supported_short: 'No compatible',
  turn: {
    off: {
      title: 'Apagado',
      description: 'Las luces siguen apagadas',
    },
    on: {
      title: 'Encendido',
      description: 'Las luces se encienden',
    },
  },
  alert: {
    title: '¿Cambiar también las luces que ya tienes?',
    description: 'En una red grande puede tardar un rato.',
    later: 'Más tarde',
    now: 'Ahora',
  },
  remember: {
    title: 'Último estado',
    description: 'Las luces vuelven a su último estado',
  },
  default: {
    title: 'Estado propio',
    subtitle: 'Las luces se encienden como las has ajustado',
    button: 'Aplicar a todos los dispositivos',
    update: 'Toca «Usar ajustes actuales» para que la luz se encienda como está ajustada ahora',
    button_update: 'Usar ajustes actuales',
    description: {
      title: 'Estado propio',
      description:
        'También puedes definir cómo se enciende una luz. Hazlo por separado para cada luz: abre la página de la luz y después sus ajustes.',
    },
  },
  info: {
    title: 'Ajuste general después de un corte de luz',
    description:
      'Este ajuste se aplica a los dispositivos que añadas a partir de ahora. Para cambiar los que ya tienes, toca «Aplicar a todos los dispositivos».',
  },
  process: {
    title: 'Actualizando el comportamiento después de un corte de luz',
    done: 'Se ha actualizado el comportamiento después de un corte de luz',
    info: 'El ajuste ya se aplica a todos los dispositivos de tu red',
    info_without: 'El ajuste ya se aplica a todos los dispositivos que lo admiten. Sin cambios: {{names}}',
    description: 'Configurando {{deviceName}}',
  },
};
