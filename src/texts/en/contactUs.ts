import { COMPANY, OFFICES } from '@/services/settings';

export const contactUs = {
  hq: 'Kestrova HQ',
  taipei_address: OFFICES.taipei.en,
  taipei_open_time: '12:00pm ~ 8:00pm, Mon ~ Sun',
  taichung: 'Kestrova Taichung',
  taichung_address: OFFICES.taichung.en,
  taichung_open_time: '10:00am ~ 7:00pm, Closed on Tue',
  moreInfo: 'More Info',
  mail_to: 'Email to {{mail}}',
  company_info: 'ⓘ Company Info',
  company_name: `Company Name: ${COMPANY.name.en}`,
  company_tax_id: `Tax ID: ${COMPANY.taxId}`,
  online_chat: {
    title: 'Online Chat',
    detail: {
      '1': 'Mon-Sun: 10:00am ~ 5:00pm & 6:00pm ~ 8:00pm',
      '2': 'Get your questions answered in real-time. Leave a message if during non-office hours, we will reply ASAP.',
    },
  },
  call: {
    title: 'Phone Support {{phone}}',
    detail: {
      '1': 'Mon-Fri: 10:00am ~ 12:30pm & 1:30pm ~ 6:00pm',
      '2': 'If the line is busy, we recommend online chat for timely support.',
    },
  },
};
