/**
 * Collects the Spanish texts for the expert part of the app: mesh parameters, resetting devices,
 * the provisioner address, the gateway and the update mode. Under `global.process`, `description`
 * names the device being configured, `info` reports that the parameters apply to the whole
 * network, and `info_without` lists the unchanged devices through `names`, which must arrive as
 * one readable string. The `generic` time texts hold only the unit, so the number has to be put in
 * front: 5 with `minutes_remaining` reads "5 min restantes". Keys are looked up exactly as
 * spelled, `network_paramerters` included, so a rename must reach its users too.
 */
export default {
  update_devices_header: 'Actualizar dispositivos',
  advanced_section_header: 'Ajustes avanzados de la app',
  device_list_info: {
    header: 'Mostrar datos de los dispositivos',
    description: 'Mostrar el nombre del Zentrio correspondiente',
  },
  group_publish: {
    header: 'Sincronizar los dispositivos de un grupo',
    description: 'Todos los dispositivos comunican sus cambios de estado',
  },
  enable: {
    header: 'Activar ajustes de parámetros',
    description: 'Ajustes técnicos de los parámetros',
    info: {
      header: 'Importante',
      description:
        'Usa estos ajustes solo si conoces los parámetros de Bluetooth Mesh. De lo contrario, puede haber problemas.',
    },
  },
  global: {
    parameter_header: 'Parámetros globales',
    network_paramerters: {
      header: 'Transmisión de los nodos',
      description: 'Cambiar los parámetros de la red',
    },
    process: {
      title: 'Actualizando los parámetros de la red',
      done: 'Parámetros de la red actualizados',
      info: 'Los parámetros ya se aplican a todos los dispositivos de la red',
      info_without:
        'Los dispositivos que siempre están activos tienen los nuevos parámetros. Sin cambios: {{names}}',
      description: 'Configurando {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Consultar la hora', description: 'Los dispositivos se preguntan la hora entre sí' },
    time_reach: {
      header: 'Alcance de la consulta de la hora (TTL)',
      description: 'A través de cuántos dispositivos se reenvía una consulta',
    },
    presets_header: 'Parámetros predefinidos',
    set_all: 'Aplicar a todos los dispositivos',
    preset: {
      description: 'Tamaño de la red',
      default: 'Estándar',
      small: 'Pequeña',
    },
    network: {
      retransmissions_count: {
        header: 'Número de mensajes salientes',
        description: 'Cuántas veces se envía cada mensaje',
      },
      transmissions_interval: {
        header: 'Intervalo de los mensajes salientes',
        description: 'Tiempo entre dos mensajes (en ms)',
      },
    },
    relay: {
      count: {
        header: 'Número de mensajes reenviados',
        description: 'Cuántas veces se reenvía cada mensaje',
      },
      interval: {
        header: 'Intervalo de los mensajes reenviados',
        description: 'Tiempo entre dos mensajes reenviados (en ms)',
      },
    },
  },
  generic: {
    progress: 'Progreso',
    configured: 'Dispositivos configurados',
    failed: 'Dispositivos con error',
    retry: 'Reintentar',
    minutes_remaining: 'min restantes',
    seconds_remaining: 's restantes',
  },
  reset: {
    header: 'Restablecer dispositivos',
    title: 'Restablecer con la app',
    description: 'Buscar dispositivos que se puedan restablecer',
  },
  expert: {
    activate: 'Activar ajustes para expertos',
  },
  provisioner: {
    title: 'Aprovisionador',
    address: 'Dirección actual del aprovisionador',
    alert: {
      title: '¿Cambiar la dirección del aprovisionador?',
      description: 'Se modificará la dirección unicast del aprovisionador actual (teléfono o tableta)',
      change: 'Cambiar',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Activar la opción WiFi',
      subtitle: 'Compatibilidad experimental con WiFi',
    },
  },
  ota: {
    title: 'Modo de actualización',
    item: {
      title: 'Modo de actualización con la app',
      description: 'Poner dispositivos en modo de actualización',
    },
    help: {
      title: 'Ayuda',
      description:
        'Corta la corriente del dispositivo que quieras poner en modo de actualización y vuelve a darla. Espera al menos tres segundos después de que aparezca en la lista y tócalo. Si funciona con pilas, mantén pulsado un botón para que siga despierto.',
      button_title: 'Más información',
    },
  },
};
