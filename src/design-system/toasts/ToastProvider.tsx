/*
 * Hands one shared store to the views; it is the context's default too, so `useToast` also works
 * outside a provider.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type ToastStore, toastStore } from './ToastStore';

const ToastContext = createContext(toastStore);

export const ToastProvider = ({ children }: { children?: ReactNode }) => (
  <ToastContext value={toastStore}>{children}</ToastContext>
);

/** Shows short messages, and takes them away. */
export const useToast = (): ToastStore => useContext(ToastContext);
