/** @jest-environment jsdom */

test.each([
  ['/checkout/orderConfirmation/7', 'result', 'removed'],
  ['/checkout/notPaid?errorCode=E1&orderCode=7', 'result', 'removed'],
  ['/tvyhk/PAYMENTRETURN/LinePay?payId=7&errorCode=0', 'link', 'removed'],
  ['/tvyhk/wechatPaySuccess?payId=7', 'link', 'removed'],
  ['/tvyhk/RESETPW?token=7', 'link', 'removed'],
  ['/tvyhk/INAPPURL/?url=https://bank.example/help?errorCode=E1', 'link', 'kept'],
])('a browser that starts at %s follows a %s, and the address is %s', async (address, kind, fate) => {
  window.history.replaceState(null, '', address);
  const { href, origin } = window.location;
  await jest.isolateModulesAsync(async () => {
    const { firstUrl } = await import('./incoming-urls.web');
    expect(await firstUrl()).toBe(kind === 'link' ? href : `${origin}/PAYMENTRESULT?url=${encodeURIComponent(href)}`);
  });
  expect(window.location.href).toBe(fate === 'kept' ? href : `${origin}/`);
});
