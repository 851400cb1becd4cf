/*
 * Words the consent step, naming the `partner` that wants access and covering a request without
 * grantable permissions.
 */
import type { Texts } from '../texts';
import type { api_auth_request as en } from '../en/api_auth_request';

export const api_auth_request: Texts<typeof en> = {
  title: 'API 授權',
  caption: '{{ partner }} 想要存取您的帳戶',
  permissions_caption: '請確認授權項目：',
  nothing_asked: '此連結並未要求任何可授予的權限。',
  allow_access: '允許存取',
};
