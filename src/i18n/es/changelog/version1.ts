/**
 * Stores the Spanish release notes for version 1 as Markdown strings, one per release, newest
 * first. The written order matters, because sorting the keys as text would put `v1_19_10` between
 * `v1_19_1` and `v1_19_2`. Take the version from the heading, not the key: `v1_14` is headed
 * 1.14.0 and `v1_11` is headed 1.11.1. Some entries have a second heading for firmware changes, so
 * a string is not limited to one section. Line breaks and leading spaces belong to the text: lines
 * start at the margin to be read as headings and bullets, and the indented lines, as in `v1_18_0`,
 * continue the bullet above.
 */
export default {
  v1_19_10: `## Actualización de la app (versión 1.19.10)
- Prepara tus redes para la versión 2 de la app`,
  v1_19_9: `## Actualización de la app (versión 1.19.9)
- La app encuentra los dispositivos más rápido`,
  v1_19_8: `## Actualización de la app (versión 1.19.8)
- Compatibilidad con Android 12`,
  v1_19_7: `## Actualización de la app (versión 1.19.7)
- Compatibilidad con sensores de mueble

## Actualización de firmware
- Los interruptores de pared gastan menos energía`,
  v1_19_4: `## Actualización de la app (versión 1.19.4)
- El aprendizaje de interruptores EnOcean es más fiable`,
  v1_19_3: `## Actualización de la app (versión 1.19.3)
- Compatibilidad con interruptores EnOcean`,
  v1_19_2: `## Actualización de la app (versión 1.19.2)
- Comportamiento de las luces después de un corte de luz

## Actualización de firmware
- Las luces recuerdan su último estado`,
  v1_19_1: `## Actualización de la app (versión 1.19.1)
- La app se inicia más rápido`,
  v1_19_0: `## Actualización de la app (versión 1.19.0)
Esta actualización hace que la app sea más fácil y segura:
- Páginas de ayuda en la app
- Bloqueo de la app con un PIN`,
  v1_18_2: `## Actualización de la app (versión 1.18.2)
- Actualizar dispositivos habitación por habitación

## Actualización de firmware
- La regulación es más suave`,
  v1_18_1: `## Actualización de la app (versión 1.18.1)
- Añadir dispositivos nuevos es más fiable`,
  v1_18_0: `## Actualización de la app (versión 1.18.0)
- Compatibilidad con dispositivos nuevos:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Enchufe Ledvance`,
  v1_17_0: `## Actualización de la app (versión 1.17.0)
- Escanear el código QR de una red`,
  v1_16_1: `## Actualización de la app (versión 1.16.1)
- La configuración de una caja se lee con más fiabilidad`,
  v1_16_0: `## Actualización de la app (versión 1.16.0)
- Configurar los puertos de una caja en la app
  Elegir las luces conectadas
  Guardar la configuración en la caja

## Actualización de firmware
- Las cajas se pueden configurar`,
  v1_15_3: `## Actualización de la app (versión 1.15.3)
- Las escenas se guardan más rápido`,
  v1_15_0: `## Actualización de la app (versión 1.15.0)
- Escenas para grupos
- Compatibilidad con luminarias Rozize`,
  v1_14_1: `## Actualización de la app (versión 1.14.1)
- Importar una red es más fiable`,
  v1_14: `## Actualización de la app (versión 1.14.0)
- Compartir una red como archivo`,
  v1_13: `## Actualización de la app (versión 1.13.0)
- Compatibilidad con el mando

## Actualización de firmware (versión 1.0.10)
- Conexión más rápida con la red`,
  v1_12: `## Actualización de la app (versión 1.12.0)
- Los grupos pueden tener una imagen`,
  v1_11: `## Actualización de la app (versión 1.11.1)
- Compatibilidad con interruptores de pared`,
};
