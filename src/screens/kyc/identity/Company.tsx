import { useEffect } from 'react';
import { NavigationService } from '@/services/navigation';

/** Leads a company from a person's page to its own. */
export function Company() {
  useEffect(() => NavigationService.replace('CorporateProfile'), []);
  return null;
}
