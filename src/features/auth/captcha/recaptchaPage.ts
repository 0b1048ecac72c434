/**
 * Google's page on which people show that they are human, "I'm not a robot". It posts a token, or an empty text when
 * Google can't be reached.
 */
export const recaptchaPage = (siteKey: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>body { display: flex; justify-content: center }</style>
<script>
  function report(token) { ReactNativeWebView.postMessage(token || '') }
</script>
<div class="g-recaptcha" data-size="normal" data-sitekey="${encodeURIComponent(siteKey)}"
  data-callback="report" data-error-callback="report"></div>
<script src="https://www.google.com/recaptcha/api.js" onerror="report()" async defer></script>`;
