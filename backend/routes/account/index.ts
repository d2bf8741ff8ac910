import type { Backend } from '../../answers';
import { addressRoutes } from './addresses';
import { captchaRoutes } from './captcha';
import { desktopLoginRoutes } from './desktop-login';
import { invoiceRoutes } from './invoices';
import { loginRoutes } from './login';
import { passwordRoutes } from './passwords';
import { userRoutes } from './user';

export function accountRoutes(backend: Backend) {
  captchaRoutes(backend);
  loginRoutes(backend);
  passwordRoutes(backend);
  userRoutes(backend);
  desktopLoginRoutes(backend);
  addressRoutes(backend);
  invoiceRoutes(backend);
}
