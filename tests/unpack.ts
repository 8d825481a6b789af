// Unpacks the packaged browser into TMPDIR.
process.env.AWS_EXECUTION_ENV = 'nodejs20.x' // else the package leaves out the libraries that it needs
void import('@sparticuz/chromium').then(({ default: chromium }) => chromium.executablePath())
