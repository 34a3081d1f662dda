import { serverCall } from '../../src/runtime/calls/serverCall.ts';
import { text } from '../../src/runtime/values/fields.ts';

/** The domain of the request as the back end sees it. */
export const GetRequestDomain = serverCall('Zivrana/ActionGetRequestDomain', {
  version: 'Wk6yFr0cJ4zSm8lEq2UbTQ',
  outputs: { Domain: text() },
});
