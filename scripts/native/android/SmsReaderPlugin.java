package com.zivrana.app;

import android.content.BroadcastReceiver;
import android.content.Context;
import android.content.Intent;
import android.content.IntentFilter;
import androidx.core.content.ContextCompat;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.google.android.gms.auth.api.phone.SmsRetriever;
import com.google.android.gms.common.api.CommonStatusCodes;
import com.google.android.gms.common.api.Status;

/** Hands the page the one SMS that carries this app's mark. It needs no permission, and sees no other message. */
@CapacitorPlugin(name = "SmsReader")
public class SmsReaderPlugin extends Plugin {

    private PluginCall waiting;
    private BroadcastReceiver receiver;

    @PluginMethod
    public synchronized void listen(PluginCall call) {
        end("STOPPED", "somebody else listens now");
        waiting = call;
        receiver = new BroadcastReceiver() {
            @Override
            public void onReceive(Context context, Intent intent) {
                received(intent);
            }
        };
        IntentFilter filter = new IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION);
        // Only the phone's own services may send it: any other app could else bring a code of its own.
        String sender = SmsRetriever.SEND_PERMISSION;
        ContextCompat.registerReceiver(getContext(), receiver, filter, sender, null, ContextCompat.RECEIVER_EXPORTED);
        SmsRetriever.getClient(getContext())
            .startSmsRetriever()
            .addOnFailureListener((failure) -> end("UNAVAILABLE", failure.getMessage()));
    }

    @PluginMethod
    public void stop(PluginCall call) {
        end("STOPPED", "nobody waits for a code any more");
        call.resolve();
    }

    @Override
    protected void handleOnDestroy() {
        end("STOPPED", "the app was closed");
    }

    private synchronized void received(Intent intent) {
        Status status = intent.getParcelableExtra(SmsRetriever.EXTRA_STATUS);
        String message = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE);
        if (waiting == null) return;
        if (status == null || status.getStatusCode() != CommonStatusCodes.SUCCESS || message == null) {
            end("TIMEOUT", "no message came");
            return;
        }
        waiting.resolve(new JSObject().put("message", message));
        waiting = null;
        end("", "");
    }

    private synchronized void end(String code, String why) {
        if (waiting != null) waiting.reject(why, code);
        waiting = null;
        if (receiver != null) getContext().unregisterReceiver(receiver);
        receiver = null;
    }
}
