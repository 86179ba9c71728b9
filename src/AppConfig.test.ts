const logins = ['SOLVANO_FILE_SERVER_PASSWORD', 'SOLVANO_DEPOSIT_SLIP_FOLDER', 'SOLVANO_DRAGONPAY_PASS_KEY'];

it("keeps logins and pass keys in the phones' part of the config, which browser builds lack", () => {
  logins.forEach((name) => (process.env[name] = `secret of ${name}`));
  const { android, ...rest } = jest.requireActual('../app.config').default;
  for (const name of logins) expect(Object.values(android)).toContain(`secret of ${name}`);
  expect(JSON.stringify(rest)).not.toContain('secret of');
});
