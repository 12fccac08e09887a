export { SnackBar } from './SnackBar';
export { SnackBarFloating } from './SnackBarFloating';
export { Toast } from './Toast';
export { ToastContextProvider } from './ToastContextProvider';
export { ToastProvider, useToast } from './ToastProvider';
