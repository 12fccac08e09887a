import { useSimulator } from '../SimulatorContext';

interface Props {
  label: string;
  className?: string;
  /** The text of the code. Whatever it leads to may come into being with it. */
  code: () => string;
  /** The way to the page of the app that reads it. */
  way: string;
}

/** Holds a code before the phone's camera, or says why that is of no use. */
export function CodeButton({ label, className, code, way }: Props) {
  const { phone } = useSimulator();
  const hold = () => {
    if (phone.camera.isOn) {
      phone.camera.show(code());
      return;
    }
    phone.alerts.show({
      title: 'The camera is off',
      message: `${way} Then hold the code before the camera again.`,
      buttons: [{ text: 'OK' }],
    });
  };
  return (
    <button type="button" className={className} onClick={hold}>
      {label}
    </button>
  );
}
