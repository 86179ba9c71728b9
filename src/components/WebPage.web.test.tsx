import { render, screen } from '@testing-library/react-native';

import { WebPage } from './WebPage.web';

it('shows a page that can neither lead the whole tab elsewhere nor reach what the browser keeps for the app', () => {
  const src = 'https://reports.example.com/';
  render(<WebPage title="Announcement" address={src} />);
  expect(screen.UNSAFE_getByProps({ src }).props.sandbox).not.toMatch(/top-navigation|same-origin/);
});
