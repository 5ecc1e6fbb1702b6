import { NavigationService } from './navigation-service';
import type { Routes } from './routes';

/** What is to happen after the sign-in that a guest was sent to. The sign-in flow reads it, runs `resume` and clears it. */
export const AfterSignIn: { resume: (() => void) | null; isBackToHome: boolean } = {
  resume: null,
  isBackToHome: false,
};

/** Sends a guest who pressed something for members to the sign-in, and back to this page afterwards. */
export function askToSignIn(resume: (() => void) | null, params?: Routes['Registers']): void {
  AfterSignIn.isBackToHome = false;
  AfterSignIn.resume = resume;
  NavigationService.navigate('Registers', params);
}
